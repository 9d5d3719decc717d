using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What a run was worth: it comes in line by line, and last the ways on from there. Holding fire hurries it.</summary>
public abstract class RevealPanel : Component
{
    const float Width = 1000, Margin = 64, FirstLine = 116, RowHeight = 50, LetterSize = 120;
    const float PauseSpeed = 0.1f, StampSpeed = 0.35f, JingleSeconds = 6.6f;

    [Needed] public Fader fader = null!;
    [Needed] public UIText heading = null!;
    [Needed] public SceneObject choices = null!;

    SceneObject lines = null!;
    float y, middleOfLast;

    /// <summary>Ticks from one line to the next.</summary>
    protected virtual float idle => 4;

    protected abstract string title { get; }

    /// <summary>Books the run before anything of it is shown: who leaves meanwhile loses nothing.</summary>
    protected virtual void Keep() { }

    /// <summary>Adds its lines with pauses between them.</summary>
    protected abstract IEnumerator Reveal();

    protected override void OnEnabled()
    {
        choices.active = false;
        lines?.Destroy();
        lines = owner.Box("Lines", Center, 0, 0, Width, owner.Get<UIRect>()!.size.Y);
        y = FirstLine;
        StartRoutine(CoShowResults());
    }

    IEnumerator CoShowResults()
    {
        yield return null;
        Keep();
        heading.text = LocalizationManager.instance.GetLocalizedValue(title);
        game.StartPlaylist(Playlists.Briefing);
        while (!fader.isThere) yield return null;
        yield return Reveal();
        choices.active = true;
    }

    // ---- pauses ----

    protected IEnumerator ShortPause()
    {
        for (float timer = idle; timer > 0 && !Input.player.Held(Actions.Fire); timer -= Clock.ticks) yield return null;
    }

    /// <summary>To read a line before the next one comes.</summary>
    protected IEnumerator LongPause()
    {
        float progress = 0, timer = idle;
        while (!Input.player.Held(Actions.Fire) && !Clock.Advance(ref progress, PauseSpeed)) yield return null;
        while (!Clock.CountDown(ref timer)) yield return null;
    }

    // ---- lines ----

    /// <summary>What it is on the left, and what it is worth on the right; how that comes about may stand between them.</summary>
    protected void Line(string key, string value, string each = "", string amount = "")
    {
        lines.Label(key, TopLeft, Margin, -y - 8, 330, 26);
        Column(each, -400, 160, 26, UIColors.Label);
        Column(amount, -300, 110, 26, UIColors.Label);
        Column(value, -Margin, 330, 36, UIColors.Text).isBold = true;
        middleOfLast = y + RowHeight / 2;
        y += RowHeight;
        Audio.Play(Sounds.Tick, Camera.main!.owner);
    }

    UIText Column(string text, float x, float width, float size, Color color)
    {
        var column = lines.Text("Value", TopRight, x, -y - (36 - size) * 0.65f, width, size, color);
        column.text = text;
        return column;
    }

    /// <summary>Beside the last line. Its jingle interrupts the music.</summary>
    protected void CelebrateRecord()
    {
        var badge = lines.Label("label_res_newrecord", Top, -10, -middleOfLast + 17, 250, 26);
        badge.color = UIColors.Accent;
        StartRoutine(PlayJingle());
    }

    static IEnumerator PlayJingle()
    {
        game.StartPlaylist(Playlists.RecordJingle);
        yield return Wait.Seconds(JingleSeconds);
        game.StartPlaylist(Playlists.Briefing);
    }

    /// <summary>Its letter comes down like a stamp, and Ziri has a word on it.</summary>
    protected IEnumerator Stamp(Rating rating)
    {
        y += 12;
        middleOfLast = y + LetterSize * 0.65f;
        lines.Label("label_res_rating", TopLeft, Margin, -middleOfLast + 17, 380, 26);
        var letter = lines.Text("Rating", TopRight, -Margin, -y, 200, LetterSize, MMArcadeModeRatingHandler.ColorOf(rating));
        (letter.text, letter.isBold) = (rating.ToString(), true);
        for (float progress = 0; !Clock.Advance(ref progress, StampSpeed);)
        {
            letter.owner.localScale = new Vector3(Mathfx.Coserp(4, 1, progress));
            yield return null;
        }
        letter.owner.localScale = Vector3.One;
        Audio.Play(Sounds.Thud, Camera.main!.owner);
        ui.tppManager.ResultComment(rating - Rating.D);
    }
}
