namespace Shardwake;

/// <summary>Blends the colours of the ring from one bank to the other, once or to and fro: it holds the first, goes over, holds the second, comes back.</summary>
public sealed class LedMorpher(Color[] bank0, Color[] bank1)
{
    const float QuarterTurn = MathF.PI / 2;

    public enum State { inactive, morphTo, morphPingPong }

    /// <summary>How far the blend is when a part of the time has passed, by <see cref="LedWave"/>; on the way back the quarter waves change places.</summary>
    static readonly Func<float, float>[] waveFuncs =
    [
        time => time,
        time => 1 - MathF.Cos(time * QuarterTurn),
        time => MathF.Sin(time * QuarterTurn),
        time => (1 - MathF.Cos(time * MathF.PI)) / 2,
    ];

    readonly Color[][] colorsBanks = [bank0, bank1];
    float[] timeDeltasFx = [];
    LedWave waveKind;
    int phase;
    float elapsed;

    public State state { get; private set; }
    public bool isPaused;
    public readonly Color[] colorResult = new Color[LEDSimulator.NUM_CONSOLE_LEDS];

    public bool isActive => state != State.inactive && !isPaused;

    /// <param name="seconds">Of the four phases.</param>
    public void Start(State how, LedWave wave, params float[] seconds)
    {
        (state, waveKind, timeDeltasFx) = (how, wave, seconds);
        (phase, elapsed) = (0, 0);
        bank0.CopyTo(colorResult, 0);
    }

    public void Stop() => state = State.inactive;

    /// <summary>Once a frame; true when it has gone over for good.</summary>
    public bool Update()
    {
        if (!isActive) return false;
        var (from, to) = (colorsBanks[phase >> 1], colorsBanks[(phase + 1 & 3) >> 1]);
        elapsed += Time.delta;
        float blend = elapsed < timeDeltasFx[phase] ? Wave(elapsed / timeDeltasFx[phase]) : 1;
        for (int i = 0; i < colorResult.Length; i++) colorResult[i] = Color.Lerp(from[i], to[i], blend);
        if (elapsed < timeDeltasFx[phase]) return false;
        (phase, elapsed) = (phase + 1 & 3, 0);
        if (state != State.morphTo || phase != 2) return false;
        state = State.inactive;
        return true;
    }

    float Wave(float time) => waveFuncs[(int)(phase < 2 ? waveKind : waveKind switch
    {
        LedWave.LowerSin => LedWave.UpperSin,
        LedWave.UpperSin => LedWave.LowerSin,
        _ => waveKind,
    })](time);
}
