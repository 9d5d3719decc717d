namespace Shardwake;

/// <summary>
/// A breath between two bosses, down the launch gallery of the Lantern. The clock runs: a ring saves seconds, but the
/// gift that flies behind it is lost. Nobody shoots.
/// </summary>
public static class InterStage
{
    /// <summary>The first has no rings to make it shorter.</summary>
    const float FirstLength = 120, Length = 150;
    const float Speed = 1.5f;

    static readonly (float x, float y)[] rings = [(20, 0), (62, 4), (104, -3)];

    static readonly AmbientSetupClass light = StoryMoods.Launch with
    {
        sunAngle = new(40, -35, 0),
        sunColor = Color.Hex(0xd8e0ff),
        sunIntensity = 0.9f,
        dimming = 0.35f,
    };

    public static readonly Template BoostRing = new("BoostRing", o =>
    {
        var sign = new MeshRenderer(GalleryModels.Arrow) { surface = Surface.Light };
        o.Add(new MeshRenderer(GalleryModels.Ring)).Add(new BRush_BoostRing())
            .Child("Arrow", build: a => a.Add(sign).Add(new BRush_BoostRingArrow { rendArrow = sign }))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(7), color = Paints.Lamp * 0.25f }));
    });

    public static void Build(Scene scene)
    {
        bool isFirst = game.nextBoss == 1;
        float length = isFirst ? FirstLength : Length;
        // sky and lamps have the colour of the place where the next boss waits
        var hue = MenuLight.Hue(SceneList.Places[game.nextBoss - 1].light.fogColor);
        var stage = new StageScene(scene, Playlists.Interval, light with { skyColor = Color.Lerp(Color.White, hue, 0.6f) * 1.1f }, Skies.Space);
        stage.Way(new(0) { speed = Speed }, new(length) { isGoal = true });
        // a ring carries as far as the next one
        stage.rail.camBoostSpeed /= Speed;
        stage.Scenery(start: default, "modes/bossrush/Gallery.txt");
        // it ends where the way does: the ship leaves into the open
        for (float x = -2 * GalleryModels.Bay; x < length + 0.5f * GalleryModels.Bay; x += GalleryModels.Bay) AddBay(scene, x, hue);

        stage.Squadrons(isFirst ? "modes/bossrush/First.txt" : "modes/bossrush/Later.txt");
        if (isFirst) return;
        foreach (var (x, y) in rings) stage.Place(BoostRing, new(x, y, 0));
    }

    static void AddBay(Scene scene, float x, Color hue) => scene.Add("Bay", o => o
        .Add(new MeshRenderer(GalleryModels.Hall) { surface = Surfaces.Hull })
        .Child("Lamp", at: new(0, 11, 12), build: l => l
            .Add(new PointLight { color = hue, range = 26, intensity = 2.2f })
            .Add(new SpriteRenderer { size = new(5, 1.4f), color = hue })), at: new(x, 0, 0));
}
