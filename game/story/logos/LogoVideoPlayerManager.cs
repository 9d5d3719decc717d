using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The logos of those who made the game, one after the other, before anything else is seen or heard.</summary>
public sealed class LogoVideoPlayerManager : Component
{
    /// <summary>A button that is held ends a logo from this picture on.</summary>
    const int SkipFrom = 6;

    const float LongestWait = 5;

    /// <summary>Whoever holds the last one also skips what follows.</summary>
    static readonly int[] skips = [Actions.Fire, Actions.Blade, Actions.Back];

    [Needed] public ClipPlayer player = null!;
    [Needed] public Action done = null!;

    /// <summary>A partner's logo would come between those of the makers; there is none now.</summary>
    public LogoSplash? logoSplashWendle;

    public bool introVideosActive { get; private set; }

    public static void Add(Scene scene, Action done)
    {
        var canvas = scene.Add("Logos").Canvas("Black", UILayers.Logos);
        canvas.Image("Black", null, Center, 0, 0, 1920, 1080).color = Color.Black;
        var player = new ClipPlayer();
        canvas.Add(player).Add(new LogoVideoPlayerManager { player = player, done = done });
    }

    protected override void OnStarted()
    {
        Audio.StopPlaylist();
        ui.HidePanels();
        StartRoutine(Play());
    }

    IEnumerator Play()
    {
        introVideosActive = ui.cinemascopeManager.seqSkipBlocked = true;
        while (!ui.transitionScreenManager.isOpen) yield return null;
        foreach (var film in new Film?[] { new LumbraeLogo(), logoSplashWendle, new TarnwickLogo() }.OfType<Film>())
        {
            player.Play(film);
            for (float waited = 0; !player.isPrepared && waited < LongestWait; waited += Time.Step) yield return null;
            while (player.isPlaying && !IsSkipped()) yield return null;
            player.Stop();
        }
        introVideosActive = ui.cinemascopeManager.seqSkipBlocked = false;
        done();
        owner.active = false;
    }

    bool IsSkipped() => player.frame >= SkipFrom && (Input.pointerHeld || skips.Any(Input.player.Held));
}
