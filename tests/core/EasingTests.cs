/*
 * Compares the easings of Mathfx with expected numbers, to within 0.001. Many cases lie outside 0
 * to 1, because there the functions part: Lerp and the number versions of SmoothStep and
 * SmootherStep run on, while the vector versions stop at the end.
 */
namespace Shardwake.Tests;

public class EasingTests
{
    /// <summary>
    /// Each row holds a finished result. Hermite at 0.25 is 0.25² * (3 - 2 * 0.25) = 0.15625, times
    /// 10 is 25/16. Halfway between rotations the length is cos 22.5° = 0.9239, so that Lerp
    /// doesn't normalize.
    /// </summary>
    public static readonly TheoryData<string, float, float> Cases = new()
    {
        { "Hermite 0.25", Mathfx.Hermite(0, 10, 0.25f), 25f / 16 },
        { "Hermite past the end", Mathfx.Hermite(0, 10, 1.5f), 0 },
        { "Hermite before the start", Mathfx.Hermite(0, 10, -0.5f), 10 },
        { "Sinerp", Mathfx.Sinerp(0, 10, 0.5f), 7.0710678f },
        { "Sinerp past the end", Mathfx.Sinerp(0, 10, 2), 0 },
        { "Coserp", Mathfx.Coserp(0, 10, 0.5f), 2.9289322f },
        { "Lerp past the end", Mathfx.Lerp(0, 10, 1.5f), 15 },
        { "SmoothStep of numbers past the end", Mathfx.SmoothStep(0, 10, 2), -40 },
        { "SmoothStep of vectors past the end", Mathfx.SmoothStep(Vector3.Zero, new Vector3(10), 2).X, 0 },
        { "SmootherStep", Mathfx.SmootherStep(0, 10, 0.25f), 265f / 256 },
        { "SmootherStep of numbers past the end", Mathfx.SmootherStep(0, 10, 1.5f), 33.75f },
        { "SmootherStep of vectors past the end", Mathfx.SmootherStep(Vector3.Zero, new Vector3(10), 1.5f).X, 10 },
        { "Berp overshoots", Mathfx.Berp(0, 1, 0.5f), 1.0506f },
        { "Berp settles", Mathfx.Berp(0, 1, 2), 1 },
        { "Bounce", Mathfx.Bounce(0.5f), 0.4999f },
        { "Clerp over 360", Mathfx.Clerp(350, 10, 0.5f), 360 },
        { "Clerp under 0", Mathfx.Clerp(10, 350, 0.5f), 0 },
        { "Clerp half a turn", Mathfx.Clerp(0, 180, 0.5f), 90 },
        { "Halfway between rotations", Mathfx.Lerp(Quaternion.Identity, Turn.Euler(0, 90, 0), 0.5f).Length(), 0.9239f },
    };

    [Theory, MemberData(nameof(Cases))]
    public void EasingsKeepTheirShape(string what, float value, float expected) =>
        Assert.True(MathF.Abs(value - expected) < 1e-3f, $"{what}: {value}, not {expected}");
}
