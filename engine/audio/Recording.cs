namespace Shardwake.Engine;

/// <summary>Music as the player would hear it, with its seams and its loop, but without waiting: for tools and tests.</summary>
public static class Recording
{
    public static (float[] left, float[] right) Of(Score score, float seconds)
    {
        var (bus, deck) = (new Bus(), new MusicDeck());
        var (left, right) = (new List<float>(), new List<float>());
        deck.Start(score);
        deck.Enter();
        while (left.Count < seconds * Clip.Rate)
        {
            while (!deck.isReady)
            {
                deck.Prepare();
                Thread.Sleep(1);
            }
            bus.Clear();
            deck.Mix(bus);
            left.AddRange(bus.left);
            right.AddRange(bus.right);
        }
        return ([.. left], [.. right]);
    }
}
