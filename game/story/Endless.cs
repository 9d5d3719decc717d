namespace Shardwake;

/// <summary>Moves on and on, and steps back by one length whenever it has gone that far: walls that repeat.</summary>
public sealed class Endless(Vector3 speed, float length) : Component
{
    Vector3 start;
    float way;

    protected override void OnStarted() => start = owner.localPosition;

    protected override void OnFrame()
    {
        way = (way + speed.Length() * Time.delta) % length;
        owner.localPosition = start + Vector3.Normalize(speed) * way;
    }
}
