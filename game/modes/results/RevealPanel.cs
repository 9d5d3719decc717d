using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What a run was worth: it comes in line by line, and last the ways on from there. Holding fire hurries it.</summary>
public abstract class RevealPanel : Component
{
    /// <summary>Letters of what adds up, and of what one has come for.</summary>
    protected const float Small = 30, Large = 56;

    const float Width = 1000, Margin = 64, FirstLine = 116, LabelSize = 26, Middle = 0.65f, RatingSize = 120;
    const float PauseSpeed = 0.1f, StampSpeed = 0.35f, JingleSeconds = 6.6f;

    [Needed] public Fader fader = null!;
    [Needed] public UIText heading = null!;
    [Needed] public SceneObject choices = null!;

    SceneObject lines = null!;
    UIText lastValue = null!;
    float y;

    /// <summary>Ticks from one line to the next.</summary>
    protected virtual float idle => 4;

    protected virtual string music => Playlists.Briefing;
    protected abstract string title { get; }

    /// <summary>Adds its lines with pauses between them.</summary>
    protected abstract IEnumerator Reveal(Booking run);

    /// <summary>The largest line, or the title where there is none.</summary>
    public string outcome { get; private set; } = "";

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
        outcome = heading.text = LocalizationManager.instance.GetLocalizedValue(title);
        if (Audio.playlist != music) game.StartPlaylist(music);
        while (!fader.isThere) yield return null;
        yield return Reveal(RunBook.Close());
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
    protected void Line(string key, string value, float size = 36, string amount = "", string each = "")
    {
        float height = size * 1.4f, middle = y + height / 2;
        lines.Label(key, TopLeft, Margin, Middle * LabelSize - middle, 330, LabelSize);
        Column(amount, -420, middle, 140, LabelSize).color = UIColors.Label;
        Column(each, -300, middle, 110, LabelSize).color = UIColors.Label;
        lastValue = Column(value, -Margin, middle, 330, size);
        lastValue.isBold = true;
        if (size == Large) outcome = LocalizationManager.instance.Count(key, value);
        y += height;
        Audio.Play(Sounds.Tick, Camera.main!.owner);
    }

    UIText Column(string text, float x, float middle, float width, float size)
    {
        var column = lines.Text("Value", TopRight, x, Middle * size - middle, width, size, UIColors.Text);
        column.text = text;
        return column;
    }

    /// <summary>Under the heading, across the whole panel.</summary>
    protected void Words(string key)
    {
        var words = lines.Text(key, Top, 0, -y, Width - 2 * Margin, 28, UIColors.Text);
        words.owner.Add(new LocalizedText(key));
        y += 60;
    }

    /// <summary>Below it stands what the lines above come to.</summary>
    protected void Rule()
    {
        lines.Image("Rule", null, Top, 0, -y - 8, Width - 2 * Margin, 2).color = UIColors.Border;
        y += 16;
    }

    /// <summary>Beside the last value. Its jingle interrupts the music, but not Ziri.</summary>
    protected void CelebrateRecord()
    {
        var value = lastValue.owner.Get<UIRect>()!;
        float middle = Middle * lastValue.size - value.position.Y;
        lines.Label("label_res_newrecord", TopRight, value.position.X - lastValue.measured.X - 40, Middle * LabelSize - middle, 240, LabelSize).color = UIColors.Accent;
        StartRoutine(PlayJingle());
    }

    IEnumerator PlayJingle()
    {
        yield return Wait.Until(() => !ui.tppManager.messageWindowActive);
        game.StartPlaylist(Playlists.RecordJingle);
        yield return Wait.Seconds(JingleSeconds);
        game.StartPlaylist(music);
    }

    /// <summary>Its letter comes down like a stamp, and Ziri has a word on it. Beside it stands what would have earned a better one.</summary>
    protected IEnumerator Stamp(Rating rating, string goal)
    {
        y += 12;
        lines.Label("label_res_rating", TopLeft, Margin, Middle * (LabelSize - RatingSize) - y, 380, LabelSize);
        if (rating != Rating.A) Column(goal, -264, y + Middle * RatingSize, 360, LabelSize).color = UIColors.Label;
        var letter = lines.Text("Rating", TopRight, -Margin, -y, 200, RatingSize, MMArcadeModeRatingHandler.ColorOf(rating));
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
