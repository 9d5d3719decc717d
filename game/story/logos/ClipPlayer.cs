namespace Shardwake;

/// <summary>Plays a film on its own canvas. Before and after it, the canvas is black.</summary>
public sealed class ClipPlayer : Component
{
    Film? film;
    SceneObject? screen;
    double start;

    /// <summary>The film can be seen.</summary>
    public bool isPrepared => screen != null;
    public bool isPlaying => isPrepared && Time.unscaledNow - start < film!.seconds;

    /// <summary>Pictures so far.</summary>
    public int frame => isPlaying ? (int)((Time.unscaledNow - start) / Time.Step) : 0;

    public void Play(Film next)
    {
        Stop();
        film = next;
        var made = new SceneObject("Film").Add(new UIRect { fill = 0 });
        film.Build(made);
        owner.Child(made);
        screen = made;
        start = Time.unscaledNow;
        film.Show(0);
        Audio.Play(film.sound, Camera.main?.owner ?? owner);
    }

    public void Stop()
    {
        screen?.Destroy();
        screen = null;
    }

    protected override void OnFrame()
    {
        if (isPlaying) film!.Show((float)(Time.unscaledNow - start));
        else Stop();
    }
}
