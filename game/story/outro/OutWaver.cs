/*
 * Builds a figure from pilot parts with one arm as an object of its own, so that OnFrame can swing
 * it while the rest stays a single mesh. Call Build once for each instance, because the arm and
 * the component exist only once in it.
 */
namespace Shardwake;

/// <summary>Somebody on the ground with a lamp, who waves it over his head.</summary>
public sealed class OutWaver : Component
{
    const float Reach = 42, Speed = 6;

    static readonly Mesh body = new MeshBuilder("Waver")
        .Model(PilotModels.Trunk)
        .At(new(0, 0.54f, 0), m => m.Model(PilotModels.Head))
        .Mirror(m => m.At(new(0.1f, 0, 0), leg => leg.Model(PilotModels.Thigh).At(new(0, -0.44f, 0), shin => shin.Model(PilotModels.Shin))))
        .At(new(0, 0.48f, -0.25f), m => m.Model(PilotModels.UpperArm), turn: new(-12, 0, 0))
        .Build();

    static readonly Mesh arm = new MeshBuilder("Waving arm")
        .Model(PilotModels.UpperArm).At(new(0, -0.3f, 0), m => m.Model(PilotModels.Forearm)).Build();

    readonly SceneObject raised = new SceneObject("Arm") { localPosition = new(0, 0.48f, 0.25f) }.Add(new MeshRenderer(arm))
        .Child("Lamp", at: new(0, -0.75f, 0), build: o => o.Add(new SpriteRenderer { size = new(1.1f), color = Paints.Lamp * 1.2f }));

    /// <summary>So that no two wave alike.</summary>
    public float shift;

    public SceneObject Build(Vector3 feet, float size) => new SceneObject("Waver")
    {
        localPosition = feet + new Vector3(0, 0.95f * size, 0),
        localEulerAngles = new(0, 90, 0),
        localScale = new(size),
    }.Add(new MeshRenderer(body)).Child(raised).Add(this);

    /// <summary>
    /// The arm mesh hangs down from its shoulder, so 180 turns it up and the sine swings it between
    /// 138 and 222 degrees, about once a second. shift is a phase in radians.
    /// </summary>
    protected override void OnFrame() => raised.localEulerAngles = new(180 + Reach * MathF.Sin((float)Time.now * Speed + shift), 0, 0);
}
