namespace Shardwake;

/// <summary>A few seconds that are drawn while they play.</summary>
public abstract class Film
{
    public float seconds = 2.5f;

    /// <summary>Heard from its first picture on.</summary>
    public string sound = "";

    /// <summary>Puts all that it shows on a screen.</summary>
    public abstract void Build(SceneObject screen);

    /// <summary>Its picture at a time.</summary>
    public abstract void Show(float time);
}
