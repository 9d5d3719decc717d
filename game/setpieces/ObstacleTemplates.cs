namespace Shardwake;

/// <summary>What stands in the way of a stage.</summary>
public static class ObstacleTemplates
{
    /// <summary>As high as the field; open, it leaves two thirds of that free.</summary>
    public static readonly Template Gate = new("Gate", o =>
    {
        const float size = 1.4f;
        var lights = new SpriteRenderer { size = new(5, 2.5f), color = Paints.Lamp };
        var shake = new PerlinObjectShake();
        o.layer = Layers.Scenery;
        o.localScale = new Vector3(size);
        o.Add(new MeshRenderer(EnemyModels.Gate)).Add(new BoxCollider(1.6f, 12.4f, 5))
            .Child("Lights", at: new(0, -6.2f, -2.6f), build: l => l.Add(lights))
            .Add(shake).Add(new MovGate { lightsObject = lights, pObjShake = shake });
    });
}
