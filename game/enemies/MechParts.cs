/*
 * Turns a SceneObject into a mech from a body mesh, a leg mesh, a mover and a gun. Mech hangs the
 * legs on the trunk, completes the mover and the gun with the animator, particles and second
 * muzzle they work with, and then adds everything to the enemy. Walk supplies the animator, whose
 * tracks find the parts by name. Mech writes into the mover and gun it is given, so each mech
 * needs its own pair.
 */
namespace Shardwake;

/// <summary>What all mechs are built from.</summary>
public static class MechParts
{
    static readonly ParticleStyle jet = new()
    {
        rate = 26,
        speed = (5, 9),
        spread = 9,
        life = (0.12f, 0.28f),
        size = (0.3f, 0.6f),
        endSize = 0.3f,
        color = Paints.Ember * 1.4f,
        endColor = Paints.Magenta.WithAlpha(0),
    };

    /// <summary>
    /// Takes its colours and end size from jet, which must therefore be declared first.
    /// </summary>
    static readonly ParticleStyle scorch = jet with { rate = 50, speed = (0.5f, 3), spread = 180, life = (0.4f, 1.1f), size = (0.7f, 1.6f), radius = 1.4f };

    /// <summary>Two guns on its shoulders fire a burst together.</summary>
    public static SceneObject Mech(this SceneObject o, Mesh body, Mesh leg, MovMechStandard mech, Enm_Weapon gun, (float, float, float) hp, int score)
    {
        // Walk's tracks use the names Body, Left and Right; rename them in both places or the
        // poses lose their parts.
        var trunk = new SceneObject("Body") { layer = Layers.EnemyEnts }.Add(new MeshRenderer(body));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            trunk.Child(side < 0 ? "Left" : "Right", at: new(0.55f * side, -0.1f, 0), build: l => l
                .Add(new MeshRenderer(leg))
                .Child("Jet", at: new(0, -2.3f, 0.1f), turn: new(90, 0, 0), build: j => j.Add(new Particles(jet) { surface = EffectPictures.Fire })));
        mech.anim = Walk();
        mech.pfxScorch = new Particles(scorch) { surface = EffectPictures.Fire, playsAtOnce = false };
        // The gun sits at x -1.2, so 2.4 further lies the other shoulder at 1.2.
        gun.subPositions = [new SceneObject("Muzzle") { localPosition = new Vector3(2.4f, 0, 0) }];
        o.Enemy(hp, score, margin: 3)
            .Add(new BoxCollider(2.4f, 2.8f, 2) { center = new(0, 0.7f, 0) })
            // its legs
            .Add(new BoxCollider(1.6f, 1.2f, 0.7f) { center = new(0, -1.2f, 0.6f) })
            .Child(trunk)
            .Child("Gun", at: new(-1.2f, 1.2f, 1.8f), build: g => g.Add(gun).Child(gun.subPositions[0]))
            .Child("Scorch", build: s => s.Add(mech.pfxScorch).Add(new FxScorch { pfxSystem = mech.pfxScorch }))
            .BurstsMedium()
            .Add(mech.anim).Add(mech);
        return o;
    }

    /// <summary>It strides in, settles, leans back with each burst, and rears up at its end. Its legs swing from one to the next.</summary>
    static Animator Walk()
    {
        static PoseTrack Body(params PoseKey[] keys) => new("Body", keys);
        // Ends at the angle where it began, so loops close smoothly. Equal angles, as in InIdle,
        // hold the leg still.
        static PoseTrack Leg(string side, float from, float to) =>
            new(side, new(0, turn: new(from, 0, 0)), new(0.5f, turn: new(to, 0, 0)), new(1, turn: new(from, 0, 0)));
        // Keys run from 0 to 1 over the length of a state, whatever that is: in Shoot, 0.26 of 1.7
        // puts the furthest lean back at about 0.44.
        PoseKey still = new(0, turn: Vector3.Zero), end = new(1, turn: Vector3.Zero);
        // InIdle holds the legs at 8 and 14, just where Idle starts them. InIdle and Shoot both
        // end with the body upright, since Idle has no track to straighten it.
        return new(
            new AnimationState(MovMechStandard.Stride, 0.9f, loops: true) { tracks = [Leg("Left", -32, 26), Leg("Right", 26, -32)] },
            new AnimationState(MovMechStandard.InIdle, 0.8f, next: MovMechStandard.Idle)
            {
                tracks = [Body(still, new(0.5f, turn: new(12, 0, 0)), end), Leg("Left", 8, 8), Leg("Right", 14, 14)],
                blend = 0.6f,
            },
            new AnimationState(MovMechStandard.Idle, 1.6f, loops: true) { tracks = [Leg("Left", 8, 14), Leg("Right", 14, 8)], blend = 0.3f },
            new AnimationState(MovMechStandard.Shoot, 1.7f, next: MovMechStandard.Idle)
            {
                tracks = [Body(still, new(0.16f, turn: new(9, 0, 0)), new(0.26f, turn: new(-16, 0, 0)), new(0.6f, turn: new(-6, 0, 0)), end)],
            },
            new AnimationState(MovMechStandard.OutIdle, 0.8f, loops: true) { tracks = [Leg("Left", -20, -34), Leg("Right", -34, -20)], blend = 0.6f },
            new AnimationState(MovMechStandard.Die, 1)
            {
                tracks = [Body(still, new(1, turn: new(-30, 0, 0))), Leg("Left", 0, 50), Leg("Right", 0, -40)],
                blend = 0.15f,
            });
    }
}
