namespace Shardwake;

/// <summary>What the game makes of the hands of the first player: pointer, steering, buttons, what they feel of it, and what they read and hear.</summary>
public sealed class AndroidInfoPanelHandler : Component
{
    [Needed] public UIText text = null!;

    protected override void OnFrame()
    {
        if (!text.owner.activeInWorld) return;
        var player = Input.player;
        var held = Enumerable.Range(Actions.Fire, Actions.Developer - Actions.Fire).Where(player.Held);
        var ship = CameraManager.exists ? view.playerShip : null;
        text.text = $"""
            pointer {Input.pointer:0.00} {(Input.pointerHeld ? "held" : "free")}  stick ({player.Axis(Actions.Horizontal):0.00}, {player.Axis(Actions.Vertical):0.00})  held {string.Join(' ', held)}
            way {ship?.dirNormalized:0.00}  speed {ship?.movement:0.00}  rumble {player.rumble:0.00}  languages {game.langText} {game.langSpeech}
            """;
    }
}
