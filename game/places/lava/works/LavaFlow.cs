namespace Shardwake;

/// <summary>A tap: from when it is first seen it pours once, down to what lies below it, and what is seen of it burns.</summary>
public sealed class LavaFlow : Component
{
    public const string Pour = "Pour";

    /// <summary>How far it falls where nothing is in its way.</summary>
    public const float Depth = 17;

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public Particles pfxSpawn = null!, pfxFlow = null!;
    [Needed] public Animator animLavaFlow = null!;

    /// <summary>Each carries a collider and what is seen of it, one unit long from its place along +z.</summary>
    [Needed] public SceneObject goColliderBottom = null!, goColliderTop = null!;

    /// <summary>The upper end of the strand, its middle, and its lower end.</summary>
    [Needed] public SceneObject goBone1 = null!, goBone2 = null!, goBone3 = null!;

    float? depth;

    protected override void OnCreated()
    {
        animLavaFlow.speed = 0;
        goColliderBottom.active = goColliderTop.active = false;
    }

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        if (!screenBoundsCheck.enmInside) return;
        animLavaFlow.speed = 1;
        depth ??= Physics.Ray(owner.position, owner.right, Depth, Layers.Ground, out var below) ? below.distance : Depth;
        foreach (var bone in (ReadOnlySpan<SceneObject>)[goBone1, goBone2, goBone3])
            bone.localPosition = bone.localPosition with { X = MathF.Min(bone.localPosition.X, depth.Value) };
        Span(goColliderBottom, goBone3, goBone2);
        Span(goColliderTop, goBone2, goBone1);
        float t = animLavaFlow.progress;
        Let(pfxSpawn, t is > 0.1f and < 0.65f);
        Let(pfxFlow, t is > 0.05f and < 0.75f);
    }

    static void Span(SceneObject strand, SceneObject from, SceneObject to)
    {
        float length = Vector3.Distance(from.position, to.position);
        strand.active = length > 0.01f;
        strand.position = from.position;
        strand.LookAt(to.position);
        strand.localScale = strand.localScale with { Z = length };
    }

    static void Let(Particles effect, bool plays)
    {
        if (effect.isPlaying == plays) return;
        if (plays) effect.Play();
        else effect.Stop();
    }
}
