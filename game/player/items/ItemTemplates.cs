/*
 * Puts the pick-ups together from meshes, movers and scripts. Item and Orb are the common recipes,
 * and the other templates and ForReturn wire their own parts by passing references along. MovItem
 * finds out what it gives by looking up its owner's template, so no weapon number is set here.
 */
namespace Shardwake;

/// <summary>All that can be picked up. Flights let them in by the containers of <see cref="EnemyTemplates"/>; <see cref="MovItem"/> has what each gives.</summary>
public static class ItemTemplates
{
    public static readonly Template
        EnergyOrb = Orb("EnergyOrb", 0.62f, isHighValue: false),
        EnergyOrbBig = Orb("EnergyOrbBig", 1.1f, isHighValue: true);

    public static readonly Template
        ForceShard = Item("ItemForceShard", ItemModels.ForceShard),
        Laser = Item("ItemLaser", ItemModels.Laser),
        Spread = Item("ItemSpread", ItemModels.Spread),
        Rebound = Item("ItemRebound", ItemModels.Rebound),
        HomingMissile = Item("ItemHomingMissile", ItemModels.HomingMissile),
        TwinMissile = Item("ItemTwinMissile", ItemModels.TwinMissile),
        GroundMissile = Item("ItemGroundMissile", ItemModels.GroundMissile);

    public static readonly Template OneUpText = new("OneUpText", o =>
    {
        // Four characters, the space included, stand at x -0.825, -0.275, 0.275 and 0.825, centred
        // on the item. ToArray matters: Select is lazy, and without it each pass over letters
        // would add the children again.
        var letters = "1 UP".Select((letter, i) =>
        {
            var mesh = new TextRenderer { text = letter.ToString() };
            var text = new ItemOneUpPickupText { txtMesh = mesh };
            o.Child($"Letter {i}", at: new((i - 1.5f) * 0.55f, 0.8f, 0), build: l => l.Add(mesh).Add(text));
            return text;
        }).ToArray();
        o.Add(new ItemOneUpPickup { txtObj = letters }).Add(new Particles(PlayerEffects.PickUp));
    });

    /// <summary>
    /// The model has to be added before the script, because Find looks for it while the chain is
    /// still being built.
    /// </summary>
    public static readonly Template OneUp = new("ItemOneUp", o => o
        .Child("Model", build: m => m.Add(new MeshRenderer(ItemModels.OneUp)))
        .Add(new ScreenBoundsCheck())
        .Add(new ItemOneUp { oneUpMesh = o.Find("Model")!, pickUpFx = OneUpText }));

    /// <summary>For battles: light announces the item that is set on it.</summary>
    public static readonly Template BossItem = new("BossItem", o =>
    {
        var announce = new CreateObject { objectToCreate = EffectTemplates.Respawn };
        // ForceShard is only the preset; ItemSpawnerBossBattle overwrites it with its own item
        // when it starts.
        var bring = new CreateObject { objectToCreate = ForceShard };
        o.Add(announce).Add(bring).Add(new ItemSpawnerBossBattle
        {
            createObjectPreSpawnEffect = announce,
            createObjectItem = bring,
        });
    });

    /// <summary>What a stage has ready for a ship that comes back from the continue screen with nothing.</summary>
    public static SceneObject ForReturn(Vector3 at)
    {
        var waiting = new SceneObject("ItemsOnReturn") { localPosition = at };
        const float gap = 3;
        Template[] items = [Laser, ForceShard, HomingMissile, ForceShard, Spread];
        // With five items the heights are 6, 3, 0, -3 and -6. The 2 is the middle index, so
        // another number of items needs another middle.
        SceneObject[] places = [.. items.Select((_, i) => new SceneObject($"Place {i}") { localPosition = new Vector3(0, gap * (2 - i), 0) })];
        CreateObject[] effects = [.. places.Select(place => new CreateObject { objectToCreate = EffectTemplates.Respawn, altSpawnPosition = place })];
        foreach (var place in places) waiting.Child(place);
        foreach (var effect in effects) waiting.Add(effect);
        // ItemSpawnOnReturn fetches the bounds check from this same object and waits for it to be
        // in the picture.
        return waiting.Add(new ScreenBoundsCheck())
            .Add(new ItemSpawnOnReturn { transItemsToSpawn = items, transSpawnPositions = places, createSpawnEffects = effects });
    }

    /// <summary>
    /// Light and thread hang on the gem, so OrbLook can move what is seen while the orb's own
    /// position, which decides the pick-up, stays put. The spray is off at first and the orb on; a
    /// spray that is switched on enables the orb at the end of its flight.
    /// </summary>
    static Template Orb(string name, float size, bool isHighValue) => new(name, o =>
    {
        var gem = new SceneObject("Gem");
        var light = new SpriteRenderer { size = new(size), surface = EffectPictures.Gem, color = Paints.PickUp };
        var thread = new TrailRenderer { width = size * 0.16f, seconds = 0.2f, color = Paints.PickUp, enabled = false };
        var look = new OrbLook { gem = gem, light = light, thread = thread };
        var orb = new EnergyOrb { isHighValueVariant = isHighValue, look = look };
        o.Child(gem.Add(light).Add(thread)).Add(new ScreenBoundsCheck()).Add(orb).Add(look).Add(new EnergyOrbSpray { energyOrbScript = orb, enabled = false });
    });

    /// <summary>
    /// A template made here that neither Missiles nor MainWeapons knows is taken as a shard.
    /// MovItem needs the bounds check and the mover on the same object.
    /// </summary>
    public static Template Item(string name, Mesh mesh) => new(name, o => o
        .Add(new ScreenBoundsCheck { despawnOffsetX = 1, despawnOffsetY = 1 })
        .Add(new CharacterMover(0.45f, 0.9f) { mask = Layers.Ground })
        .Add(new MovItem())
        .Child("Model", build: m => m.Add(new MeshRenderer(mesh)))
        .Child("Swirl", build: s => Swirl(s, 1.05f, invertDirection: false))
        .Child("Swirl", build: s => Swirl(s, 0.85f, invertDirection: true))
        .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(2.6f), color = Paints.PickUp * 0.5f })));

    /// <summary>
    /// The swirl's tail reaches from 0 back to -112 degrees and so trails a ring that turns by
    /// positive angles. The negative Y scale flips it to +112 for the ring that turns the other
    /// way.
    /// </summary>
    static void Swirl(SceneObject ring, float size, bool invertDirection)
    {
        // it looks back along its way, whichever that is
        ring.localScale = new Vector3(size, invertDirection ? -size : size, size);
        ring.Add(new MeshRenderer(ItemModels.Swirl) { surface = Surface.Light }).Add(new ItemFxSwirl { invertDirection = invertDirection });
    }
}
