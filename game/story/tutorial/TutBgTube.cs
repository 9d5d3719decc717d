namespace Shardwake;

/// <summary>A part of the hall: it slides in from above or below, and then flies by for ever.</summary>
public sealed class TutBgTube(float length) : Component
{
    const float From = 1500 * Lib.vadDistFac, RisePerTick = 0.05f, Speed = 90 * Lib.vadDistOverTimeFac;

    Vector3[] places = [];
    float rise, way;

    protected override void OnStarted() => places = [.. owner.children.Select(part => part.localPosition)];

    protected override void OnFrame()
    {
        Clock.Advance(ref rise, RisePerTick);
        way = (way + Speed * Time.delta) % length;
        for (int i = 0; i < places.Length; i++)
        {
            bool isAbove = owner.position.Y + places[i].Y > view.linkedEntCenter!.position.Y;
            owner.children[i].localPosition = places[i] + new Vector3(-way, Mathfx.Hermite(isAbove ? From : -From, 0, rise), 0);
        }
    }
}
