/*
 * OnFrame counts down while the title is open; Begin then plays a film, raises the prompt and
 * turns cinemascope on, and End takes that back when the film is over, Fire is held or the title
 * closes. Call End only while attractVideoActive is true, since a second call would lower the
 * prompt by another 40.
 */
namespace Shardwake;

/// <summary>On a fair, a title that is left alone for ten seconds makes room for a clip; the next time it is another one.</summary>
public sealed class AttractVideoPlayerManager : Singleton<AttractVideoPlayerManager>
{
    const float Seconds = 10, PromptRise = 40;
    const int Clips = 3;

    [Needed] public MMCanvasTitle mmCanvasTitle = null!;
    [Needed] public UIRect goPressStartText = null!;
    [Needed] public ClipPlayer player = null!;

    float timer;

    public int videoClipId { get; private set; }
    public bool attractVideoActive { get; private set; }

    public static void Add(SceneObject menu, MMCanvasTitle title)
    {
        var canvas = menu.Canvas("Attract", UILayers.Scene - 1);
        var player = new ClipPlayer();
        canvas.Add(player).Add(new AttractVideoPlayerManager
        {
            mmCanvasTitle = title,
            goPressStartText = title.startText.owner.Get<UIRect>()!,
            player = player,
        });
    }

    protected override void OnCreated() => owner.active = false;
    protected override void OnEnabled() => timer = Seconds;

    protected override void OnDisabled()
    {
        // Switched off in the middle of a clip, it still has to give back the prompt and the
        // cinemascope, but End needs the UI, which may be gone already.
        if (attractVideoActive && UIGroup.exists) End();
    }

    protected override void OnFrame()
    {
        if (!mmCanvasTitle.owner.active)
        {
            if (attractVideoActive) End();
            timer = Seconds;
        }
        else if (!attractVideoActive)
        {
            if (Clock.CountDownInSeconds(ref timer)) Begin();
        }
        else if (!player.isPlaying || Input.player.Held(Actions.Fire))
        {
            End();
            mmCanvasTitle.Flash();
        }
    }

    void Begin()
    {
        attractVideoActive = ui.cinemascopeManager.seqSkipBlocked = true;
        ui.cinemascopeManager.ActivateCinemascope();
        goPressStartText.position.Y += PromptRise;
        player.Play(new AttractFilm(videoClipId));
        // The film above has taken the old number, so this is already the next one: 0, 1, 2, then
        // 0 again.
        videoClipId = (videoClipId + 1) % Clips;
        timer = Seconds;
    }

    void End()
    {
        player.Stop();
        goPressStartText.position.Y -= PromptRise;
        attractVideoActive = ui.cinemascopeManager.seqSkipBlocked = false;
        ui.cinemascopeManager.DeactivateCinemascope();
        ui.cinemascopeManager.DeactivateHotfixCinemascope();
        ui.HidePanels();
    }
}
