/*
 * Defines a flash with a streak that both last 1.5 seconds; the object removes itself after 2,
 * when they have run out.
 */
namespace Shardwake;

public static class OutroTemplates
{
    /// <summary>Where a ship has jumped.</summary>
    public static readonly Template WarpStar = new("WarpStar", o => o
        .Flash(Color.Hex(0xc8e0ff), 14, seconds: 1.5f)
        .Child("Streak", build: s => s
            .Add(new SpriteRenderer { size = new(0.5f, 5), color = Color.Hex(0xa8c4ff) })
            .Add(new Flare { size = 0.4f, endSize = 3, seconds = 1.5f }))
        .Add(new AutoDespawn(2)));
}
