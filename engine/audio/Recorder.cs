namespace Shardwake.Engine;

/// <summary>Records what a world sounds like, as fast as the world runs: for tools and tests.</summary>
public sealed class Recorder : IDisposable
{
    /// <summary>How loud each bus is to the ear, and what the limiter made of the sum; 1 is full scale.</summary>
    public readonly record struct Moment(float music, float sounds, float speech, float limiter);

    /// <summary>How often a sound began, how many played together at most, and how loud the loudest one was.</summary>
    public sealed class Tally
    {
        public int times, most;
        public float loudest;
        internal int now;
    }

    readonly Mixer mixer;
    readonly SoundOutput output;
    readonly float[] block = new float[Mixer.Block * 2];
    readonly int[] lives;
    int due;

    public readonly List<float> left = [], right = [];

    /// <summary>What each bus gave to the limiter.</summary>
    public readonly Track music, sounds, speech;

    /// <summary>One for each block of <see cref="BlockSeconds"/>.</summary>
    public readonly List<Moment> moments = [];
    public readonly Dictionary<string, Tally> tallies = [];

    public const float BlockSeconds = Mixer.Block / (float)Clip.Rate;

    internal Recorder(Mixer mixer, SoundOutput output)
    {
        (this.mixer, this.output) = (mixer, output);
        (music, sounds, speech) = (new(mixer[AudioBus.Music]), new(mixer[AudioBus.Sounds]), new(mixer[AudioBus.Speech]));
        lives = new int[mixer.voices.Length];
        World.current.afterFrame += Listen;
    }

    void Listen()
    {
        Count();
        for (due += Clip.Rate / 60; left.Count < due;)
        {
            // nobody waits for a sound in play, but a recording must not miss any
            while (!mixer.voices.All(voice => voice.isReady) || !mixer.decks.All(deck => deck.isReady))
            {
                output.Follow();
                Thread.Sleep(1);
            }
            mixer.Mix(block);
            for (int i = 0; i < block.Length; i += 2)
            {
                left.Add(block[i]);
                right.Add(block[i + 1]);
            }
            moments.Add(new Moment(music.Add(), sounds.Add(), speech.Add(), mixer.limiter.gain));
        }
    }

    void Count()
    {
        foreach (var tally in tallies.Values) tally.now = 0;
        for (int i = 0; i < lives.Length; i++)
        {
            var voice = mixer.voices[i];
            if (!voice.isBusy) continue;
            if (!tallies.TryGetValue(voice.name, out var tally)) tallies[voice.name] = tally = new Tally();
            if (voice.life != lives[i]) tally.times++;
            lives[i] = voice.life;
            tally.most = Math.Max(tally.most, ++tally.now);
            tally.loudest = MathF.Max(tally.loudest, voice.loudness);
        }
    }

    public void Dispose()
    {
        World.current.afterFrame -= Listen;
        output.Dispose();
    }
}
