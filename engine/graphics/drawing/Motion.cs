using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>
/// Shows a world on the way between its last two steps, for screens that don't keep time with the game's clock. Who is new
/// or was put elsewhere is shown where it is. The game never notices: all is back in its place before the next step.
/// </summary>
public sealed class Motion
{
    /// <summary>Nothing flies further in a step: in units, or far away as a share of its distance.</summary>
    const float Jump = 3, FarJump = 0.08f;

    /// <summary>How alike two turns are at least, unless a thing has flipped over, or a camera looks at another shot.</summary>
    const float Flip = 0.9f, Cut = 0.996f;

    /// <summary>Something to see, or a lamp, or the eye, as it is at one moment.</summary>
    record struct Sight(SceneObject thing, Renderer? look, int count, Matrix4x4 matrix, Quaternion turn, Vector2 roll)
    {
        public readonly void Show()
        {
            thing.Show(matrix, turn);
            look?.pictureOffset = roll;
        }
    }

    record struct Lens(Camera? camera, Vector3 shake, float field, Quaternion sky);

    readonly List<Sight> before = [];
    readonly List<(Sight between, Sight now)> moving = [];
    Lens lensBefore, lens;
    double time;
    int step;

    /// <summary>Takes in how everything is, right before a step.</summary>
    public void Remember(World world)
    {
        before.Clear();
        lensBefore = Look(world);
        if (lensBefore.camera is { } camera) before.Add(Look(camera.owner));
        foreach (var renderer in world.visuals.renderers) before.Add(Look(renderer.owner, renderer));
        foreach (var lamp in world.visuals.lamps) before.Add(Look(lamp.owner));
        step = Time.frame + 1;
    }

    /// <param name="part">Of the way that the last step went: 1 is its end.</param>
    public void Enter(World world, float part)
    {
        if (part >= 1 || Time.frame != step || Camera.main is not { } camera || camera != lensBefore.camera) return;
        var eye = before[0].matrix.Translation;
        if (Vector3.Distance(eye, camera.owner.position) > Jump || Likeness(before[0].turn, camera.owner.rotation) < Cut) return;

        // whoever is new takes its place before its parents leave theirs
        foreach (var renderer in world.visuals.renderers) _ = renderer.owner.worldMatrix;
        foreach (var lamp in world.visuals.lamps) _ = lamp.owner.worldMatrix;
        foreach (ref readonly var sight in CollectionsMarshal.AsSpan(before))
        {
            if (sight.thing.placeCount == sight.count && (sight.look == null || sight.look.pictureOffset == sight.roll)) continue;
            var now = Look(sight.thing, sight.look);
            float way = Vector3.Distance(sight.matrix.Translation, now.matrix.Translation);
            if (way < Jump || way < Vector3.Distance(eye, now.matrix.Translation) * FarJump) moving.Add((Between(sight, now, part), now));
        }
        foreach (var (between, _) in moving) between.Show();

        (lens, time) = (Look(world), Time.now);
        camera.shake = Vector3.Lerp(lensBefore.shake, lens.shake, part);
        camera.fieldOfView = float.Lerp(lensBefore.field, lens.field, part);
        world.atmosphere.skyRotation = Quaternion.Slerp(lensBefore.sky, lens.sky, part);
        Time.now -= (1 - part) * Time.delta;
    }

    public void Leave(World world)
    {
        if (lens.camera is not { } camera) return;
        foreach (var (_, now) in moving) now.Show();
        moving.Clear();
        (camera.shake, camera.fieldOfView, world.atmosphere.skyRotation, Time.now) = (lens.shake, lens.field, lens.sky, time);
        lens = default;
    }

    static Sight Look(SceneObject thing, Renderer? look = null)
    {
        var matrix = thing.worldMatrix;
        return new(thing, look, thing.placeCount, matrix, thing.rotation, look?.pictureOffset ?? default);
    }

    static Lens Look(World world) => Camera.main is { } camera
        ? new(camera, camera.shake, camera.fieldOfView, world.atmosphere.skyRotation) : default;

    static Sight Between(in Sight from, in Sight to, float part)
    {
        var way = Matrix4x4.Lerp(from.matrix, to.matrix, part);
        if (Likeness(from.turn, to.turn) < Flip) way = to.matrix with { Translation = way.Translation };
        return to with { matrix = way, turn = Quaternion.Lerp(from.turn, to.turn, part), roll = Vector2.Lerp(from.roll, to.roll, part) };
    }

    static float Likeness(Quaternion a, Quaternion b) => MathF.Abs(Quaternion.Dot(a, b));
}
