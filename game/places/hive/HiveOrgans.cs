namespace Shardwake;

/// <summary>The organs of the hive, which move in the depth: its heart, and an eye as large as the way.</summary>
public static class HiveOrgans
{
    public static readonly Template Heart = new("HiveHeart", o =>
    {
        o.localScale = new Vector3(1.5f);
        var body = Part("HiveHeart");
        o.Child(body).Add(new HiveHeartbeat { body = body });
    });

    public static readonly Template Eye = new("HiveGreatEye", o =>
    {
        o.localScale = new Vector3(2.6f);
        SceneObject ball = Part("HiveGreatEye"), upper = Part("HiveGreatLid"), lower = Part("HiveGreatLid");
        o.Child(ball).Child(upper).Child(lower).Add(new HiveGreatEye { ball = ball, upperLid = upper, lowerLid = lower });
    });

    static SceneObject Part(string kind) => new SceneObject(kind) { localScale = new Vector3(1) }.Add(new MeshRenderer(SceneryModels.Find(kind)));
}
