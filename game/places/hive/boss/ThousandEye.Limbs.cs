/*
 * Builds the arms and spears with their poses, colliders and behaviours, and hangs them on the
 * wall. Each behaviour is given the same Animator that is added to its object. A pose track bears
 * the name of the child it moves, Swing or Spear, so the two names have to stay the same.
 */
namespace Shardwake;

/// <summary>Arms that beat and spears that stab.</summary>
public static partial class ThousandEye
{
    /// <summary>So far before the wall the arms lie.</summary>
    const float Before = 2.6f;

    static B03_Arm AddArm(SceneObject whole, Vector3 at, int number)
    {
        float side = number == 1 ? 1 : -1;
        // Pitches are written for arm 1 and mirrored for the other: a key of 20 becomes -20. The
        // states meet at -2 when open and at ArmPitch when closed, so a key at either end can only
        // change together with its neighbour's.
        PoseTrack[] Swing(params (float at, float pitch)[] keys) => [new("Swing", [.. keys.Select(key => new PoseKey(key.at, turn: new(key.pitch * side, 0, 0)))])];
        var anim = new Animator(
            new AnimationState(B03_Arm.Opened, 2, loops: true) { exits = [(B03_Arm.ArmStateClosed, 1, B03_Arm.Closing)], tracks = Swing((0, -2), (0.5f, 1), (1, -2)) },
            new AnimationState(B03_Arm.Closing, 0.8f, next: B03_Arm.Closed) { tracks = Swing((0, -2), (1, ArmPitch)) },
            new AnimationState(B03_Arm.Closed, 2, loops: true) { exits = [(B03_Arm.ArmStateClosed, 0, B03_Arm.Opening)], tracks = Swing((0, ArmPitch), (0.5f, ArmPitch - 1.5f), (1, ArmPitch)) },
            new AnimationState(B03_Arm.Opening, 0.8f, next: B03_Arm.Opened) { tracks = Swing((0, ArmPitch), (1, -2)) },
            // it hangs into the picture and trembles before it beats
            new AnimationState(B03_Arm.Bongo, 3.6f, next: B03_Arm.Opened)
            {
                tracks = Swing((0, -2), (0.1f, 7), (0.15f, 4), (0.2f, 7), (0.25f, 4), (0.3f, 7), (0.41f, -10),
                    (0.48f, 20), (0.55f, -8), (0.62f, 20), (0.69f, -8), (0.76f, 20), (1, -2)),
            });
        // The arm lies 2.6 before the plane of play, so both colliders are set off by 2.6 along
        // local X, back into it. Swing only pitches about X, which leaves that offset as it is.
        SceneObject swing = new("Swing") { layer = Layers.EnemyEnts }, club = new("Club") { localPosition = new Vector3(0, 0, 16.8f), layer = Layers.EnemyEnts };
        // before all else; what can be touched stays in the plane of play
        whole.Child("Arm", at with { Z = -Before }, turn: left, build: arm => arm
            .Child(swing.Add(new MeshRenderer(ThousandEyeModels.Arm)).Add(new BoxCollider(2, 2.2f, 16) { center = new(Before, 0.6f, 7) })
                .Child(club.Add(new SphereCollider(1.8f) { center = new(Before, 0, 0) })))
            .Add(anim).Add(new B03_Arm { preconfigId = number, anim = anim, soundEmitterPosition = club }));
        // The behaviour was made inside the chain, on the object that now holds swing, so it is
        // reached through swing's parent.
        return swing.parent!.Get<B03_Arm>()!;
    }

    static B03_PokeArm AddSpear(SceneObject whole, Vector3 at, int number)
    {
        // its tip is seen while it aims
        const float ready = 5, reach = 16;
        // A stab draws back from 5 to 2 by 0.14, shoots out to 16 by 0.32, holds until 0.6 and
        // slides back. B03_PokeArm fades its glow over the same DrawBack and starts to retreat at
        // 0.9, before the last key.
        var anim = new Animator(
            new AnimationState(B03_PokeArm.Rest, 1, loops: true) { tracks = [new("Spear", new PoseKey(0, new(0, 0, ready)))] },
            new AnimationState(B03_PokeArm.Poke, 1, next: B03_PokeArm.Rest)
            {
                tracks = [new("Spear", new(0, new(0, 0, ready)), new(B03_PokeArm.DrawBack, new(0, 0, 2)), new(0.32f, new(0, 0, reach)), new(0.6f, new(0, 0, reach)), new(1, new(0, 0, ready)))],
            });
        SceneObject spear = new("Spear") { layer = Layers.EnemyEnts }, glow = new SceneObject("Glow").Add(new MeshRenderer(ThousandEyeModels.PokeGlow));
        var gaze = new MeshRenderer(ThousandEyeModels.Gaze) { surface = Surface.Light };
        var arm = new B03_PokeArm { preconfigId = number, anim = anim, glow = glow, gaze = gaze };
        whole.Child("Spear arm", at, turn: new(number == 1 ? 45 : -45, 270, 0), build: o => o
            .Child(spear.Add(new MeshRenderer(ThousandEyeModels.PokeArm)).Add(new BoxCollider(1.8f, 1.8f, 31) { center = new(0, 0.3f, 2) }).Child(glow))
            .Child("Gaze", at: new(0, 0, 50), turn: new(0, 90, 0), build: line =>
            {
                // The turn by 90 degrees lays its X along the arm, so the length goes on X. It
                // hangs on the arm and not on the spear, so the stab doesn't carry it along.
                line.localScale = new Vector3(60, 0.2f, 0.2f);
                line.Add(gaze);
            })
            .Add(anim).Add(arm));
        return arm;
    }
}
