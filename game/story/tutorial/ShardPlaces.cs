using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The four places of the shards, behind and ahead of a small ship: where they are is lit, where they shall go is bright.</summary>
public sealed class ShardPlaces : Component
{
    const float Gap = 38, Size = 26;

    static readonly Picture stone = Sketch.Make("Stone", 32, [new("M50 0L86 50L50 100L14 50Z")]);

    UIImage[] stones = [];
    int goal;

    /// <param name="goal">0 back to 3 front.</param>
    public static void Add(SceneObject box, int goal)
    {
        box.Image("Ship", MenuIcons.Mission, Bottom, 0, 15, 24, 24);
        float[] places = [-2, -1, 1, 2];
        box.Add(new ShardPlaces { goal = goal, stones = [.. places.Select(x => box.Image("Place", stone, Bottom, x * Gap, 14, Size, Size))] });
    }

    protected override void OnFrame()
    {
        int place = view.linkedPlayerShip!.Get<PlayerShip_Force>()!.forcePosition;
        for (int i = 0; i < stones.Length; i++)
            stones[i].color = i == place ? UIColors.Accent : i == goal ? UIColors.Text : UIColors.Inactive;
    }
}
