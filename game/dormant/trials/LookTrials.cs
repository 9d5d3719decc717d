using System.Globalization;

namespace Shardwake;

// Each tries out one way to show something.

/// <summary>A time in milliseconds, written by rounding each part and by cutting it off.</summary>
public sealed class TimeConversionTest : Component
{
    [Needed] public UIText txtCurrent = null!, txtNew = null!;
    public float time;

    protected override void OnFrame()
    {
        txtCurrent.text = string.Create(CultureInfo.InvariantCulture, $"{time / 60000 % 60:00}:{time / 1000 % 60:00}:{time % 1000:000}");
        txtNew.text = RecordTable.Time(time);
    }
}

/// <summary>A glow that pulses.</summary>
public sealed class TestMatColor : Component
{
    [Needed] public Renderer rend = null!;
    public Color colActive = Color.White;
    public bool doIntensityTest = true;

    float coreGlowProg;

    protected override void OnFrame()
    {
        if (doIntensityTest) rend.emission = colActive * (0.15f + 0.55f * Clock.Swing(ref coreGlowProg, 25));
    }
}

/// <summary>A force field that wanders and pulses. It goes away unless somebody insists on it.</summary>
public sealed class FxForceFieldFlicker : Component
{
    [Needed] public Renderer rendForceField = null!;
    public float alphaFlickerSpeed = 20, alphaFlickerMin = 0.4f, alphaFlickerMax = 0.9f;

    /// <summary>Degrees a tick.</summary>
    public float intensitySpeed = 8;
    public float intensityBase = 1, intensitySineMax = 0.4f;
    public bool DEV_AlwaysOn;

    readonly PerlinValueRanged noise = new();
    Color glow;
    float intensityProg;

    protected override void OnCreated()
    {
        glow = rendForceField.emission;
        owner.active &= DEV_AlwaysOn;
    }

    protected override void OnFrame()
    {
        Lib.SetAlpha(rendForceField, noise.Get(0, alphaFlickerSpeed, alphaFlickerMin, alphaFlickerMax));
        rendForceField.emission = glow * (intensityBase + intensitySineMax * Clock.Swing(ref intensityProg, intensitySpeed));
    }
}

/// <summary>Words that pop up once.</summary>
public sealed class TestPopupText : Component
{
    [Needed] public Animator animator = null!;
    [Needed] public UIText damageText = null!;

    public void SetText(string text) => damageText.text = text;

    protected override void OnSpawned() => animator.Play("AnimPopup");
}

/// <summary>Covers something with noise: another one at each start, its green a copy of its red from further up and left.</summary>
public sealed class RuntimeTextureGenerator : Component
{
    const int Side = 256, ShiftX = 37, ShiftY = 17;

    [Needed] public Renderer rend = null!;

    protected override void OnStarted() => rend.surface = rend.surface with { picture = new("Noise", Side, Side, Draw) };

    static void Draw(SkiaSharp.SKCanvas canvas)
    {
        var dice = new Random();
        byte[] red = new byte[Side * Side], blue = new byte[Side * Side];
        dice.NextBytes(red);
        dice.NextBytes(blue);
        using var noise = new SkiaSharp.SKBitmap(Side, Side);
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
            {
                int from = (y - ShiftY + Side) % Side * Side + (x - ShiftX + Side) % Side;
                noise.SetPixel(x, y, new(red[y * Side + x], red[from], blue[y * Side + x], blue[from]));
            }
        canvas.DrawBitmap(noise, 0, 0, new SkiaSharp.SKSamplingOptions());
    }
}

/// <summary>Holds an animation at one of its moments.</summary>
public sealed class SetAnimatorTimeTest : Component
{
    [Needed] public Animator anim = null!;
    public float animProg = 0.5f;

    protected override void OnFrame() => anim.Play("Swirl", animProg);
}

/// <summary>What it takes for a text in a window.</summary>
public class TextWindow(string text)
{
    public virtual void Display(UIText target) => target.text = text;
}

/// <summary>Whether the interface listens.</summary>
public sealed class CheckPauseEventManager : Component
{
    [Needed] public UIText txt = null!;

    protected override void OnFrame() => txt.text = $"Focus: {(Focus.isBlocked ? "blocked" : Focus.current?.owner.path ?? "none")}";
}

public sealed class FPSDisplay : Component
{
    protected override void OnCreated() => owner.active = false;
}

public sealed class DebugTppMessages : Component
{
    protected override void OnCreated() => owner.active = false;
}
