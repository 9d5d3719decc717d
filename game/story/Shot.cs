namespace Shardwake;

/// <summary>
/// One cut of a cutscene. It is over when the camera has arrived, all cues have come, Ziri has finished and
/// <see cref="until"/> holds. Times are seconds.
/// </summary>
/// <param name="id">By which others know the shot: <see cref="CutSceneGeneric.currentScene"/>.</param>
/// <param name="seconds">How long the camera moves.</param>
public sealed record Shot(int id, float seconds)
{
    /// <summary>Empty: from where the camera is.</summary>
    public CameraPose? from { get; init; }
    /// <summary>Empty: it stands still.</summary>
    public CameraPose? to { get; init; }

    /// <summary>The camera stands so long before it moves.</summary>
    public float wait { get; init; }
    /// <summary>One of <see cref="Mathfx"/>.</summary>
    public Func<float, float, float, float> ease { get; init; } = Mathfx.Hermite;

    /// <summary>All that is seen of the things that come and go with the shots. Empty: the same as before.</summary>
    public SceneObject[]? shows { get; init; }
    /// <summary>The light changes to it from the beginning of the shot.</summary>
    public AmbientSetupClass? light { get; init; }
    public Sky? sky { get; init; }
    /// <summary>How the picture changes to this one. Empty: at once.</summary>
    public Func<Sweep>? sweep { get; init; }
    public string? music { get; init; }
    /// <summary>One of <see cref="CameraShakes"/>.</summary>
    public Shake shake { get; init; }

    /// <summary>What <see cref="Ziri"/> says.</summary>
    public int line { get; init; }
    public float lineAfter { get; init; } = 0.6f;

    public Cue[] cues { get; init; } = [];
    /// <summary>For what no table can say: in every frame, with the seconds since the cut.</summary>
    public Action<float>? each { get; init; }

    public Func<bool>? until { get; init; }
    /// <summary>It stays so long when all has happened.</summary>
    public float hold { get; init; }

    /// <summary>Left out on easier ones.</summary>
    public int difficulty { get; init; } = 1;

    /// <summary>For <see cref="each"/>: how far something is that takes so many seconds, 0 to 1.</summary>
    public static float Part(float time, float seconds, float after = 0) => Math.Clamp((time - after) / seconds, 0, 1);
}
