namespace Shardwake;

/// <summary>
/// Swoops to the height of its node, claps its wings and shrieks there, so that the roof comes down, and swoops back and
/// out of the picture. Shot down it falls with its shriek, not before.
/// </summary>
public sealed class MovShriekBat : EnemyBehaviour
{
    const float SwoopRate = 0.05f, ReturnRate = 0.035f, ClapAt = 0.68f, WithoutNode = 8;

    /// <summary>Back where it started, it flies on as fast as it has come there.</summary>
    const float OutRate = ReturnRate * MathF.PI / 2;

    public const string Fly = "Fly", Clap = "ClapYourHands";

    [Needed] public SceneObject visualShriekBat = null!, activationRange = null!;
    [Needed] public Animator animatorShriekBat = null!;
    [Needed] public PerlinObjectShake perlinObjectShake = null!;

    /// <summary>Seconds.</summary>
    public float activationRangeTime = 0.2f;

    float startY, targetY, prog, timer;
    bool hasShrieked;

    protected override void OnStarted()
    {
        startY = owner.position.Y;
        hpManager.ignoreZeroHp = true;
        targetY = Node(0, isOptional: true)?.Y ?? startY + WithoutNode;
        Show();
    }

    protected override void OnFrame()
    {
        if (Clock.CountDownInSeconds(ref timer)) activationRange.active = false;
        bool isThere = Clock.Advance(ref prog, hasShrieked ? -ReturnRate : SwoopRate);
        if (hasShrieked && prog == 0) startY = Clock.Toward(startY, targetY, -OutRate);
        owner.position = owner.position with { Y = Mathfx.Sinerp(startY, targetY, prog) };
        Show();
        if (!hasShrieked && prog > ClapAt && animatorShriekBat.state == Fly) animatorShriekBat.Play(Clap);
        if (!hasShrieked && isThere) Shriek();
    }

    /// <summary>Nose first and with its back to the camera; at its turning point it rolls over.</summary>
    void Show()
    {
        float up = targetY > startY ? 1 : -1, over = hasShrieked ? Mathfx.Coserp(MathF.PI, 0, prog) : 0;
        var (sin, cos) = MathF.SinCos(over);
        visualShriekBat.rotation = Turn.Look(new Vector3(0, up * cos, -sin), new Vector3(0, -up * sin, -cos));
    }

    void Shriek()
    {
        hasShrieked = activationRange.active = true;
        hpManager.ignoreZeroHp = false;
        timer = activationRangeTime;
        Sound(Sounds.Screech);
        game.rumblePresets.RumbleShriekbatScreech();
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        perlinObjectShake.ObjectShakePreset(owner, ObjectShakes.Jolt);
        Pool.Spawn(IceTemplates.ShriekRing, owner.position);
    }
}
