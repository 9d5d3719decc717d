namespace Shardwake;

/// <summary>A red spot on the ground: something is there. Where it has been dealt with it is blue.</summary>
public sealed class BrfHotSpot : Component
{
    const float GrowPerTick = 0.08f;
    static readonly Color danger = Paints.Ember, peace = Color.Hex(0x58a8ff);

    readonly PerlinValueRanged noise = new();
    float prog;

    public bool isSolved;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, GrowPerTick);
        owner.localScale = new(isSolved ? 1 : MathF.Max(0.001f, Mathfx.Berp(0, 1, prog)));
        foreach (var part in owner.children) part.Get<Renderer>()!.color = (isSolved ? peace : danger) * noise.Get(255, 15, 0.85f, 1);
    }
}
