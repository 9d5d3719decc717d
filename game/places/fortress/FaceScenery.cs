namespace Shardwake;

/// <summary>Three faces hang in the halls. Who flies under them finds each a little more awake.</summary>
public static class FaceScenery
{
    const float Width = 890, Height = 1040, Depth = 298;

    static readonly Color stone = Color.Lerp(Paints.Marble, Color.White, 0.3f), shade = Paints.Violet * 0.7f;

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["FaceAsleep"] = Face(opening: 0),
        ["FaceWaking"] = Face(opening: 0.45f),
        ["FaceAwake"] = Face(opening: 1),
    };

    /// <summary>In a niche, low enough to be seen from the way. Only the wall behind it can be touched.</summary>
    static SceneryKind Face(float opening) => SceneryKind.Of(GrownStone.Surface, m => m
        .Paint(shade).Box(new(0, 0, 50), new(Width - 8, Height - 8, Depth - 100))
        .Paint(stone)
        .Mirror(side => side.Box(new(380, 0, -70), new(130, Height, 158), 16).Box(new(285, 60, -60), new(36, Height - 120, 110), 10))
        .Box(new(0, -492, -80), new(Width, 56, 138), 10)
        .Paint(Paints.Gold, 0.9f).Box(new(0, -514, -140), new(Width, 10, 16))
        .Mirror(half => half
            // forehead, cheek and jaw lean away from a ridge in the middle
            .Paint(stone)
            .Hull(new(0, 130, -60), new(150, 110, -52), new(205, -40, -50), new(0, -60, -128), new(170, -90, -60), new(0, 110, -96))
            .Hull(new(0, -60, -124), new(34, -130, -100), new(0, -462, -112), new(26, -440, -92), new(0, -462, -50), new(0, -60, -50), new(34, -130, -50))
            .Hull(new(42, -190, -104), new(200, -150, -56), new(176, -310, -54), new(70, -450, -76), new(34, -440, -94), new(42, -190, -50), new(70, -450, -50))
            .Paint(Color.Lerp(stone, shade, 0.5f))
            .Hull(new(30, -92, -134), new(216, -40, -84), new(222, -66, -80), new(34, -122, -126), new(30, -92, -50), new(216, -40, -50), new(34, -122, -50))
            .Paint(Paints.Gold, 0.4f + 1.1f * opening)
            .Hull(new(62, -140, -84), new(184, -104, -66), new(184, -108 - 24 * opening, -66), new(62, -144 - 38 * opening, -84), new(70, -140, -50), new(180, -110, -50))
            .Hull(new(74, -262, -104), new(150, -238, -76), new(146, -240 - 10 * opening, -76), new(80, -266 - 16 * opening, -104), new(80, -262, -50), new(146, -240, -50))
            // three blades of its crest
            .Paint(Paints.Gold, 0.5f).Each(3, (crest, i) => crest
                .Hull(new(20 + 56 * i, 118 - 8 * i, -92), new(56 + 56 * i, 108 - 10 * i, -80), new(60 + 74 * i, 330 - 50 * i, -60), new(34 + 56 * i, 110 - 8 * i, -50)))), 1.3f);
}
