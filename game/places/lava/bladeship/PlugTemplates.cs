/*
 * Builds a row of twelve pipe pieces side by side and the effect for breaking one. Row makes them
 * from left to right through Segment and links each to its neighbours, which a breaking piece
 * needs to show torn ends on both sides of the gap. Each piece carries its whole pipe and both
 * torn ends from the start, and only one of the three is shown at a time.
 */
namespace Shardwake;

/// <summary>Pipes across the whole shaft: they burn who touches them and stop what is fired, but not a ship that comes back inside them.</summary>
public static class PlugTemplates
{
    const int Segments = 12;
    const float Pitch = 170 * Lib.vadDistFac, Thickness = 133 * Lib.vadDistFac;

    static readonly Color steam = new(0.5f, 0.42f, 0.4f, 0.5f);

    static readonly Template smash = new("PipeSmash", o => o
        .Add(new AutoDespawn(1.6f))
        .Burst(new ParticleStyle
        {
            burst = 9,
            speed = (1, 6),
            life = (0.4f, 1.2f),
            size = (0.9f, 2),
            endSize = 2,
            color = steam,
            endColor = steam.WithAlpha(0),
            radius = 1,
            drag = 3,
        }, EffectPictures.Soot)
        .Sparks(new Color(2.4f, 1.5f, 0.6f), 22, speed: 22, size: 0.09f)
        .Flash(new Color(1.8f, 1, 0.36f), 5, 0.14f)
        .Debris(PlugModels.Scrap, 7, speed: 10, size: 1.3f));

    /// <summary>From its first piece to the right.</summary>
    public static readonly Template Row = new("PipeRow", o =>
    {
        // Stays null for the first piece, and the last gets no right neighbour: the ends of the
        // row have nothing to tear there.
        BladeShip_PipeBlocker? before = null;
        for (int i = 0; i < Segments; i++)
        {
            var piece = Segment(o, i);
            piece.neighbourLeft = before;
            before?.neighbourRight = piece;
            before = piece;
        }
    });

    static BladeShip_PipeBlocker Segment(SceneObject row, int number)
    {
        // Three boxes with separate tasks: this trigger meets the diving Dagger, the one on the
        // pipe burns, and the wall stops shots. The burning one is 106 thick against a pipe of
        // 124, so a slight graze does no harm. The wall hangs under the pipe, so hiding the pipe
        // for a torn end removes both.
        var piece = new BladeShip_PipeBlocker
        {
            thisCollider = new BoxCollider(Pitch, Thickness, 2) { isTrigger = true },
            goMainPipe = new SceneObject("Pipe") { tag = Tags.DamageArea, layer = Layers.EnemyShots }
                .Add(new MeshRenderer(PlugModels.Pipe) { surface = Surfaces.Hull })
                .Add(new BoxCollider(Pitch, Thickness * 0.8f, 2) { isTrigger = true })
                .Child("Wall", build: wall =>
                {
                    // what stops shots there, and no ship
                    wall.layer = Layers.Carriers;
                    wall.Add(new BoxCollider(Pitch, Thickness, 2));
                }),
            goDamagedPipeLeft = TornEnd(0),
            goDamagedPipeRight = TornEnd(180),
            transPfxPipeSmashPrefab = smash,
        };
        // Trigger and blocker sit on the same object, under the tag that brakes the Dagger.
        // Switching that object off takes the pipe and both torn ends with it, so a broken piece
        // leaves an empty gap.
        row.Child($"Segment {number}", at: new(number * Pitch, 0, 0), build: o =>
        {
            (o.tag, o.layer) = (Tags.BladeShipPipe, Layers.Scenery);
            o.Add(piece.thisCollider).Add(piece).Child(piece.goMainPipe).Child(piece.goDamagedPipeLeft).Child(piece.goDamagedPipeRight);
        });
        return piece;
    }

    /// <summary>Nobody is hurt by the rim of a hole.</summary>
    static SceneObject TornEnd(float turn) => new SceneObject("Torn end") { localEulerAngles = new Vector3(0, turn, 0), active = false }
        .Add(new MeshRenderer(PlugModels.TornEnd) { surface = Surfaces.Hull });
}
