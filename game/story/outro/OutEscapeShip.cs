/*
 * Flies a small ship along a spline for six seconds, then switches it off. Build must come before
 * the first frame, as it makes the path and the exhaust that OnFrame uses.
 */
namespace Shardwake;

/// <summary>A speck that shoots out of the explosion, past the camera. Its music says who it is.</summary>
public sealed class OutEscapeShip : Component
{
    const float Seconds = 6, MusicFrom = 0.2f, SpeedUpFrom = 0.46f, PassesAt = 0.8f;

    ShipFire exhaust = null!;
    Spline way = null!;
    float time;
    bool sings, passes;

    public SceneObject Build(Vector3 from)
    {
        var ship = new SceneObject("EscapeShip").Add(new MeshRenderer(OpenerScenery.Ship().mesh)).Add(this);
        exhaust = ShipFire.Add(ship);
        way = new(from, from + new Vector3(-3, 0.6f, -6), from + new Vector3(-4, 1, -20), from + new Vector3(6, 3, -62));
        return ship;
    }

    protected override void OnFrame()
    {
        time += Time.delta;
        float part = Shot.Part(time, Seconds), fast = Shot.Part(part, 1 - SpeedUpFrom, after: SpeedUpFrom);
        // A slow, even quarter of the way plus a late squared rush; together they reach 1 at the
        // end. At part 0.73, fast is 0.5 and the ship is only 0.37 along.
        float along = 0.25f * part + 0.75f * fast * fast;
        owner.position = way.At(along);
        owner.rotation = Turn.Look(way.DirectionAt(along), Vector3.UnitY) * Turn.Euler(0, -90, 0) * Turn.Euler(120 * fast, 0, 0);
        owner.localScale = new(Mathfx.Coserp(0.1f, 1.1f, part));
        exhaust.length = 0.4f + 2 * fast;
        // The flags still hold the last frame's result here, so music and passing sound each start
        // once, on the frame that crosses the mark.
        if (part > MusicFrom && !sings) game.StartPlaylist(Playlists.Outro);
        if (part > PassesAt && !passes)
        {
            Audio.Play(Sounds.PassBy, owner);
            game.perlinHandler.PerlinShake(CameraShakes.Medium);
        }
        (sings, passes) = (part > MusicFrom, part > PassesAt);
        if (part == 1) owner.active = false;
    }
}
