/*
 * Keeps one avatar per slot, indexed by the player's controllerIndex, and lines up those that are
 * taken. Connection events start a hop or a fall on the slot's avatar, and Arrange then gives the
 * whole row new goals. OnFrame hides the row's canvas in flight and in films; the component itself
 * sits on the root, not on that canvas.
 */
namespace Shardwake;

/// <summary>Shows in menus who is there.</summary>
public sealed class KorvoAvatarManager : Component
{
    const float LastX = 1690, NextX = 122;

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
            listAvatars = [.. Enumerable.Range(0, Players.MAX_PLAYERS).Select(_ => KorvoAvatar.Add(canvas))],
        });
    }

    protected override void OnCreated()
    {
        console.players.OnPlayerConnectionChanged += OnPlayerConnectionChanged;
        // The event tells only of changes, so players who are already connected are brought in
        // here.
        foreach (var player in console.players) listAvatars[player.controllerIndex].PopIn(player);
        Arrange();
    }

    protected override void OnDestroyed() => console.players.OnPlayerConnectionChanged -= OnPlayerConnectionChanged;

    void OnPlayerConnectionChanged(bool isConnected, int slot)
    {
        if (isConnected) listAvatars[slot].PopIn(console.players.GetPlayer(slot)!);
        else listAvatars[slot].DropOut();
        // Has to follow PopIn, since an avatar jumps to its place only while its hop is at time 0.
        Arrange();
    }

    /// <summary>In a row that ends beside the ring of lights: the hints of menus begin on the left.</summary>
    void Arrange()
    {
        var row = listAvatars.Where(avatar => avatar.isThere).ToArray();
        // The last one stands at 1690 and the others 122 apart to its left: three players get
        // 1446, 1568 and 1690.
        for (int i = 0; i < row.Length; i++) row[i].SlideToLocalX(LastX - (row.Length - 1 - i) * NextX);
    }

    protected override void OnFrame() => canvas.active = !ControllerScreen.isFlight && !ControllerScreen.isFilm;
}
