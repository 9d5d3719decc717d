namespace Shardwake;

/// <summary>An arm that lies over the mouth, or beside it, or beats three times.</summary>
public sealed class B03_Arm : EnemyBehaviour
{
    public const string Opened = "Open", Closing = "Closing", Closed = "Closed", Opening = "Opening", Bongo = "Bongo", ArmStateClosed = "ArmStateClosed";

    /// <summary>When each blow lands, as shares of the animation: of the upper arm and of the lower.</summary>
    static readonly float[][] smashTimes = [[0.48f, 0.62f, 0.76f], [0.49f, 0.61f, 0.77f]];

    /// <summary>1 is the upper arm, 2 the lower.</summary>
    public int preconfigId = 1;
    [Needed] public Animator anim = null!;

    /// <summary>Its club.</summary>
    [Needed] public SceneObject soundEmitterPosition = null!;

    /// <summary>Over the mouth, or nearly.</summary>
    public bool isClosed => anim.state is Closing or Closed;

    int sndCounter;

    public void Close() => anim.Set(ArmStateClosed, true);
    public void Open() => anim.Set(ArmStateClosed, false);

    public void Smash()
    {
        Open();
        anim.Play(Bongo);
        sndCounter = 0;
    }

    /// <summary>A beat that nobody means. It begins where the arm passes its place at rest.</summary>
    public void Twitch()
    {
        if (anim.state != Opened) return;
        anim.Play(Bongo, 0.36f);
        sndCounter = smashTimes[0].Length;
    }

    protected override void OnFrame()
    {
        if (anim.state != Bongo || sndCounter == smashTimes[0].Length || anim.progress < smashTimes[preconfigId - 1][sndCounter]) return;
        sndCounter++;
        Audio.Play(Sounds.Thud, soundEmitterPosition.position);
        Pool.Spawn(HiveEffects.Spray, soundEmitterPosition.position, Turn.Look(new Vector3(0, preconfigId == 1 ? -1 : 1, 0.01f), Vector3.UnitY));
        game.rumblePresets.RumbleB03TentacleSmash();
        game.perlinHandler.PerlinShake(CameraShakes.Small);
    }
}
