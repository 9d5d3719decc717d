namespace Shardwake;

/// <summary>A card beside its place: it opens from its left edge, turns a little, and closes again.</summary>
public sealed class BrfCard : Component
{
    const float OpenPerTick = 0.05f, WidenPerTick = 0.2f, GrowPerTick = 0.08f;
    static readonly Vector3 tilt = new(6, 24, 0);

    float prog, width, height;

    /// <summary>Closes it.</summary>
    public bool isLeaving;

    protected override void OnFrame()
    {
        int way = isLeaving ? -1 : 1;
        Clock.Advance(ref prog, OpenPerTick * way);
        Clock.Advance(ref width, WidenPerTick * way);
        Clock.Advance(ref height, GrowPerTick * way);
        owner.rotation = Camera.main!.owner.rotation * Turn.Euler(Mathfx.SmootherStep(Vector3.Zero, tilt, prog));
        owner.localScale = new(Mathfx.SmootherStep(0.001f, 1, width), Mathfx.SmootherStep(0.001f, 1, height), 1);
        foreach (var part in owner.children) Lib.SetAlpha(part, Mathfx.Sinerp(0, 1, prog));
        if (isLeaving && prog == 0) owner.active = false;
    }
}
