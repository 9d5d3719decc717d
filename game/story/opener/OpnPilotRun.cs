/*
 * Animates a running figure on the spot, built from separate meshes on nested joints. Add builds
 * the trunk, hangs the head and limbs from it and puts everything under a scaled Pilot object.
 * OnFrame moves a single phase on, and trunk, legs, arms and step sounds all follow from it, so
 * they cannot drift apart.
 */
namespace Shardwake;

/// <summary>The pilot runs where he is; the corridor moves. Each joint swings with the stride, and both feet are heard.</summary>
public sealed class OpnPilotRun : Component
{
    /// <summary>Two steps each.</summary>
    const float StridesASecond = 1.5f;

    SceneObject trunk = null!;
    readonly (SceneObject upper, SceneObject lower)[] legs = new (SceneObject, SceneObject)[2], arms = new (SceneObject, SceneObject)[2];

    /// <summary>
    /// Part of the present stride, from 0 up to but not including 1.
    /// </summary>
    float phase;

    /// <summary>Puts a pilot there who runs along +x.</summary>
    public static void Add(SceneObject place, float size)
    {
        var run = new OpnPilotRun { trunk = new SceneObject("Trunk").Add(new MeshRenderer(PilotModels.Trunk)) };
        run.trunk.Child("Head", at: new(0.05f, 0.54f, 0), build: o => o.Add(new MeshRenderer(PilotModels.Head)));
        for (int side = 0; side < 2; side++)
        {
            float z = side * 2 - 1;
            run.legs[side] = Limb(run.trunk, new(0, 0, 0.1f * z), PilotModels.Thigh, PilotModels.Shin, 0.44f);
            run.arms[side] = Limb(run.trunk, new(0.02f, 0.48f, 0.25f * z), PilotModels.UpperArm, PilotModels.Forearm, 0.3f);
        }
        place.Child("Pilot", build: o => o.Child(run.trunk).Add(run).localScale = new(size));
    }

    static (SceneObject, SceneObject) Limb(SceneObject body, Vector3 at, Mesh upper, Mesh lower, float length)
    {
        var first = new SceneObject(upper.name) { localPosition = at }.Add(new MeshRenderer(upper));
        // The lower part hangs at the end of the upper one, so length has to match the upper mesh:
        // 0.44 for the thigh, 0.3 for the upper arm.
        var second = new SceneObject(lower.name) { localPosition = new(0, -length, 0) }.Add(new MeshRenderer(lower));
        body.Child(first.Child(second));
        return (first, second);
    }

    protected override void OnFrame()
    {
        float before = phase;
        phase = (phase + StridesASecond * Time.delta) % 1;
        // Doubling splits the stride into halves 0 and 1, and a change of half is a footfall. The
        // wrap from 0.98 to 0.01 counts too, as 1 becomes 0.
        if ((int)(before * 2) != (int)(phase * 2)) Audio.Play(Sounds.Step, owner);

        trunk.localEulerAngles = new(0, 8 * Wave(0), -15);
        // The absolute value turns one wave into two bounces a stride, one for each step.
        trunk.localPosition = new(0, 0.06f * MathF.Abs(Wave(0.12f)), 0);
        for (int side = 0; side < 2; side++)
        {
            float at = side * 0.5f;
            // the knee folds while the leg comes forward
            Bend(legs[side], thigh: 15 + 10 + 48 * Wave(at), knee: -18 - 80 * MathF.Max(0, Wave(at + 0.2f)));
            // The minus sign swings each arm against the leg on its own side, while the elbow
            // stays bent at 82 degrees.
            Bend(arms[side], thigh: 15 - 46 * Wave(at), knee: 82);
        }
    }

    float Wave(float shift) => MathF.Sin((phase + shift) * MathF.Tau);

    static void Bend((SceneObject upper, SceneObject lower) limb, float thigh, float knee)
    {
        limb.upper.localEulerAngles = new(0, 0, thigh);
        limb.lower.localEulerAngles = new(0, 0, knee);
    }
}
