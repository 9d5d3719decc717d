namespace Shardwake;

/// <summary>Arms the ship in flight: 1 to 4 choose its weapon (4 again: the one after it), 5 to 7 its missiles (7 again: those after them), 8 and 9 take and give a shard, 0 fills up its energy.</summary>
public sealed class WeaponKeys : Component
{
    protected override void OnFrame()
    {
        for (int i = 0; i < 10; i++)
            if (Input.player.Pressed(Actions.Arm + i)) Use(i + 1);
    }

    static void Use(int key)
    {
        switch (key)
        {
            case <= 3: game.playerWpnType = key - 1; break;
            case 4: game.playerWpnType = Math.Max(3, (game.playerWpnType + 1) % MainWeapons.All.Length); break;
            case <= 6: Load(key - 4); break;
            case 7: Load(Math.Max(3, (game.playerWpnTypeSecondary + 1) % (Missiles.All.Length + 1))); break;
            case 8: game.playerForceLevel = Math.Max(game.playerForceLevel - 1, 0); break;
            case 9: game.playerForceLevel = Math.Min(game.playerForceLevel + 1, DebugCheatMenu.AllShards); break;
            default: DebugCheatMenu.MaxEnergy(); break;
        }
    }

    static void Load(int missiles) => (game.playerWpnTypeSecondary, game.playerWpnLevelSecondary) = (missiles, 2);
}
