namespace Shardwake;

/// <summary>Shows in menus who is there.</summary>
public sealed class KorvoAvatarManager : Component
{
    [Needed] public Controllers console = null!;
    [Needed] public SceneObject canvas = null!;
    [Needed] public KorvoAvatar[] listAvatars = null!;

    public static void Add(SceneObject root, Controllers console)
    {
        var canvas = root.Canvas("Avatars", UILayers.Menu);
        root.Add(new KorvoAvatarManager
        {
            console = console,
            canvas = canvas,
            listAvatars = [.. Enumerable.Range(0, Players.MAX_PLAYERS).Select(slot => KorvoAvatar.Add(canvas, slot))],
        });
    }

    protected override void OnCreated()
    {
        console.players.OnPlayerConnectionChanged += OnPlayerConnectionChanged;
        foreach (var player in console.players) listAvatars[player.controllerIndex].PopIn(player);
    }

    protected override void OnDestroyed() => console.players.OnPlayerConnectionChanged -= OnPlayerConnectionChanged;

    void OnPlayerConnectionChanged(bool isConnected, int slot)
    {
        if (isConnected) listAvatars[slot].PopIn(console.players.GetPlayer(slot)!);
        else listAvatars[slot].DropOut();
    }

    protected override void OnFrame() => canvas.active = game.menuMode == GameManager.MenuMode.InMenu && !console.system.isGamePaused;
}
