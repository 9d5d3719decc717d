namespace Shardwake;

/// <summary>Banks its object to one side while it climbs, and to the other while it dives.</summary>
public sealed class MovSubSidewinderRoll : Component
{
    const float Bank = 60, SharePerSecond = 0.4f;

    /// <summary>Units a frame; only what shoots up or drops that fast leans into it.</summary>
    const float Climb = 1;

    float heightLastFrame;

    protected override void OnStarted() => heightLastFrame = owner.position.Y;

    protected override void OnLateFrame()
    {
        float verticalMovement = owner.position.Y - heightLastFrame;
        heightLastFrame = owner.position.Y;
        float target = verticalMovement >= Climb ? Bank : verticalMovement <= -Climb ? 360 - Bank : 0;
        var turn = owner.eulerAngles;
        owner.eulerAngles = turn with { Z = Mathfx.Clerp(turn.Z, target, SharePerSecond * Time.delta) };
    }
}
