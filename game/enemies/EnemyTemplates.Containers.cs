/*
 * Builds one carrier template for each item from a single recipe: an enemy with little health
 * whose model, lamps and content are separate children, so that the clamps can spin alone, and
 * which leaves the item behind when it is shot down.
 */
namespace Shardwake;

/// <summary>What brings the items of a flight.</summary>
public static partial class EnemyTemplates
{
    public static readonly Template
        ContainerForceShard = Container(ItemTemplates.ForceShard, ItemModels.ForceShard, Paints.Shard),
        ContainerLaser = Container(ItemTemplates.Laser, ItemModels.Laser, Paints.PlayerFire),
        ContainerSpread = Container(ItemTemplates.Spread, ItemModels.Spread, Paints.PlayerFire),
        ContainerRebound = Container(ItemTemplates.Rebound, ItemModels.Rebound, Paints.PlayerFire),
        ContainerHomingMissile = Container(ItemTemplates.HomingMissile, ItemModels.HomingMissile, Paints.Orange),
        ContainerTwinMissile = Container(ItemTemplates.TwinMissile, ItemModels.TwinMissile, Paints.Orange),
        ContainerGroundMissile = Container(ItemTemplates.GroundMissile, ItemModels.GroundMissile, Paints.Orange);

    /// <summary>What is in it can be seen, and the lamps have its colour. The ship may touch it.</summary>
    static Template Container(Template item, Mesh content, Color lamps) => new("Container" + item.name, o =>
    {
        // Enemy comes first because BurstsSmall, Leaves and StaysBehind look up the Enm_Kill that
        // it adds. The rotation goes to the Model child alone, so lamps and content do not turn
        // with it.
        o.Enemy(hp: (2, 3, 4), score: 100)
            .Model(EnemyModels.ItemContainer, new BoxCollider(0.9f, 0.9f, 1.2f), new RotateConstantly(0, 0, 4))
            .Child("Lamps", build: l => l.Add(new MeshRenderer(EnemyModels.ItemContainerLamps) { color = lamps }))
            .Child("Content", build: c =>
            {
                c.localScale = new Vector3(1.25f);
                c.Add(new MeshRenderer(content)).Add(new StaysLevel());
            })
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(2.6f), color = Paints.PickUp * 0.3f }))
            .BurstsSmall()
            .Leaves(item)
            .StaysBehind()
            .Add(new MovItemContainer());
        // This has to follow Enemy, which sets the layer to EnemyEnts. The tag stays that of an
        // enemy.
        o.layer = Layers.Carriers;
    });
}
