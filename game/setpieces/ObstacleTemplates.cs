namespace Shardwake;

/// <summary>What stands in the way of a stage.</summary>
public static class ObstacleTemplates
{
    public static readonly Template Gate = Lifting("Gate", isFast: false), FastGate = Lifting("FastGate", isFast: true);

    /// <summary>As high as the field; open, it leaves two thirds of that free.</summary>
    static Template Lifting(string name, bool isFast) => new(name, o =>
    {
        const float size = 1.4f;
        var lights = new SpriteRenderer { size = new(5, 2.5f), color = Paints.Lamp };
        var shake = new PerlinObjectShake();
        o.layer = Layers.Scenery;
        o.localScale = new Vector3(size);
        o.Add(new MeshRenderer(EnemyModels.Gate)).Add(new BoxCollider(1.6f, 12.4f, 5))
            .Child("Lights", at: new(0, -6.2f, -2.6f), build: l => l.Add(lights))
            .Add(shake).Add(new MovGate { isFastGate = isFast, lightsObject = lights, pObjShake = shake });
    });
}
