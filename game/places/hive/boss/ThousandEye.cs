/*
 * Builds the sleeping form of the boss as a tree of scene objects. Look reads the places of mouth
 * and eyes from the marks of the stage, has a wall moulded to them, and hangs mouth, eyes and lids
 * on one root. AddLid makes the socket for one eye, and Jaws the animator that swings both halves
 * of the beak. What has to be driven later goes out in Parts, so that a caller can hand the very
 * same objects to a behaviour.
 */
namespace Shardwake;

/// <summary>The living wall, put together from the marks in the table of its arena. All of it looks to the left.</summary>
public static partial class ThousandEye
{
    /// <summary>
    /// Shut and Wide are pitches of the upper jaw in degrees, and the lower one gets them negated.
    /// From 3 to -46 each half swings by 49, so a smaller number opens the mouth further.
    /// </summary>
    const float ArmPitch = 42, Shut = 3, Wide = -46;

    /// <summary>Degrees by which they lean towards the camera, so that one sees where they look.</summary>
    const float MouthTurn = 24, EyeTurn = 34;

    /// <summary>
    /// The models look along +z, and a yaw of 270 turns that to -x.
    /// </summary>
    static readonly Vector3 left = new(0, 270, 0);

    static readonly Surface skin = new("hive skin") { picture = new Picture("ThousandEyeSkin", 256, 256, ThousandEyeSkin.Draw), pictureSize = 9 };

    /// <summary>What is seen of it, asleep. The jaws hang on the mouth.</summary>
    public sealed record Parts(SceneObject whole, SceneObject mouth, Animator jaws, B03_EyeLid[] lids, SceneObject[] eyes, B03_Stage life, Particles spit);

    public static Parts Look(StageScene stage)
    {
        // The table must hold at least one mark for the head, or taking the first would throw.
        var mouthAt = stage.Places("BOSS_03_HEAD_MDL")[0];
        var eyesAt = stage.Places("_03_B_EYE_MDL");
        var whole = new SceneObject("ThousandEye") { layer = Layers.EnemyEnts };
        // The frill is one object with two holders: life keeps it as leafs, while it hangs on the
        // face and turns with it.
        SceneObject body = new("Wall"), frill = new SceneObject("Frill").Add(new MeshRenderer(ThousandEyeModels.Frill));
        var life = new B03_Stage { body = body.Add(new MeshRenderer(ThousandEyeModels.Wall(mouthAt, eyesAt)) { surface = skin }), leafs = frill };
        var jaws = Jaws();
        var spit = new Particles(spitting) { surface = EffectPictures.Soot, playsAtOnce = false };
        // The animator sits on Face, whose children Upper and Lower bear the names used by its
        // tracks. Spit hangs on Mouth instead, so MouthTurn does not bend it.
        var mouth = new SceneObject("Mouth") { localPosition = mouthAt, localEulerAngles = left }.Child("Face", turn: new(0, -MouthTurn, 0), build: face => face
            .Add(new MeshRenderer(ThousandEyeModels.Mouth)).Child(frill).Add(jaws)
            .Child("Upper", at: new(0, 0.1f, 0), build: jaw => jaw.Add(new MeshRenderer(ThousandEyeModels.Jaw)))
            .Child("Lower", at: new(0, -0.1f, 0), build: jaw => jaw.Add(new MeshRenderer(ThousandEyeModels.Jaw))))
            .Child("Spit", at: new(0, 0, 1.4f), build: o => o.Add(spit));
        SceneObject[] eyes = [.. eyesAt.Select(at => new SceneObject("Eye") { localPosition = at, localEulerAngles = left }
            .Child("Ball", turn: new(0, -EyeTurn, 0), build: ball => ball
                .Add(new MeshRenderer(ThousandEyeModels.Eye)).Add(new MeshRenderer(ThousandEyeModels.Iris))))];
        // AddLid hangs its socket on whole by itself, so the loop below leaves the lids out. Lids
        // and eyes both follow eyesAt: the same index means the same place.
        B03_EyeLid[] lids = [.. eyesAt.Select(at => AddLid(whole, at))];
        foreach (var part in (SceneObject[])[body, mouth, .. eyes]) whole.Child(part);
        return new(whole.Add(life), mouth, jaws, lids, eyes, life, spit);
    }

    /// <summary>
    /// The socket becomes a sibling of the eye, not its child, so lid and gun don't depend on the
    /// eye object.
    /// </summary>
    static B03_EyeLid AddLid(SceneObject whole, Vector3 at)
    {
        static SceneObject Half() => new SceneObject("Half").Add(new MeshRenderer(ThousandEyeModels.EyeLid));
        var lid = new B03_EyeLid { upper = Half(), lower = Half() };
        var socket = new SceneObject("Socket") { localPosition = at, localEulerAngles = left, layer = Layers.EnemyEnts };
        // it fires when its eye has gone
        whole.Child(socket.Child(lid.upper).Child(lid.lower)
            .Gun(at: new(0, 0, 2), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 9, soundInterval = 3 })
            .Add(lid));
        return lid;
    }

    /// <summary>
    /// SetOpen drives the cycle: at 1 Idle goes to OpenStart and on to OpenLoop, at 0 that goes to
    /// OpenEnd and back to Idle. These four meet at equal angles, so the jaws don't jump. No exit
    /// leads to Pain or Killed, which must be started from outside; Killed names no next state.
    /// </summary>
    static Animator Jaws()
    {
        // One list of angles serves both halves. The mesh is an upper jaw, so the lower is rolled
        // by 180 and its pitch negated: -46 gives (-46, 0, 0) above and (46, 0, 180) below. Key
        // times run from 0 to 1, however long the state.
        static PoseTrack[] Turned(params (float at, float angle)[] keys) =>
        [
            new("Upper", [.. keys.Select(key => new PoseKey(key.at, turn: new(key.angle, 0, 0)))]),
            new("Lower", [.. keys.Select(key => new PoseKey(key.at, turn: new(-key.angle, 0, 180)))]),
        ];
        return new(
            new AnimationState(B03_BossMain.Idle, 1.6f, loops: true)
            {
                exits = [(B03_BossMain.SetOpen, 1, B03_BossMain.OpenStart)],
                tracks = Turned((0, Shut), (0.5f, Shut - 6), (1, Shut)),
            },
            new AnimationState(B03_BossMain.OpenStart, 0.6f, next: B03_BossMain.OpenLoop) { tracks = Turned((0, Shut), (1, Wide)) },
            new AnimationState(B03_BossMain.OpenLoop, 0.5f, loops: true)
            {
                exits = [(B03_BossMain.SetOpen, 0, B03_BossMain.OpenEnd)],
                tracks = Turned((0, Wide), (0.5f, Wide + 6), (1, Wide)),
            },
            new AnimationState(B03_BossMain.OpenEnd, 0.5f, next: B03_BossMain.Idle) { tracks = Turned((0, Wide), (1, Shut)) },
            new AnimationState(B03_BossMain.Pain, 1.5f, next: B03_BossMain.Idle) { tracks = Turned((0, Shut), (0.15f, Wide - 12), (0.3f, Wide + 14), (0.5f, Wide - 12), (1, Shut)) },
            new AnimationState(B03_BossMain.Killed, 6) { tracks = Turned((0, Shut), (0.04f, Wide - 14), (0.12f, Wide + 20), (0.2f, Wide - 14), (0.5f, Wide), (1, Shut - 10)) });
    }
}
