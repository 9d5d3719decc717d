namespace Shardwake;

/// <summary>The great eye. As long as it is shut one takes it for a wall; then it opens, and looks at the ship.</summary>
public sealed class HiveGreatEye : Component
{
    /// <summary>Degrees for each lid; how far before it the rail is when it opens; how much of the way to the ship it turns.</summary>
    const float Opening = 27, Wakes = 26, Turns = 0.7f;

    [Needed] public SceneObject ball = null!, upperLid = null!, lowerLid = null!;

    /// <summary>Seconds that it takes to open.</summary>
    public float seconds = 2.5f;

    float prog;

    protected override void OnStarted() => Open(0);

    protected override void OnFrame()
    {
        if (view.linkedEntCenter!.position.X < owner.position.X - Wakes) return;
        if (prog == 0)
        {
            Audio.Play(Sounds.Roar, view.linkedEntCenter!.position);
            game.rumblePresets.RumbleEarthquakeLong();
            game.perlinHandler.PerlinShake(CameraShakes.Medium);
        }
        Clock.AdvanceInSeconds(ref prog, 1 / seconds);
        Open(Mathfx.Berp(0, Opening, prog));
        var way = Vector3.Lerp(owner.forward, Vector3.Normalize(view.linkedPlayerShip!.position - owner.position), Turns * prog);
        ball.rotation = Quaternion.Slerp(ball.rotation, Turn.Look(way, Vector3.UnitY), Math.Clamp(0.3f * Clock.ticks, 0, 1));
    }

    void Open(float angle)
    {
        upperLid.localEulerAngles = new Vector3(-angle, 0, 0);
        lowerLid.localEulerAngles = new Vector3(angle, 0, 180);
    }
}
