namespace Shardwake;

/// <summary>While a stage is chosen, the light of its place falls on the ship.</summary>
public sealed class MenuLight : Singleton<MenuLight>
{
    const float FadeSpeed = 2.5f;

    int wanted = 1, shown = 1;

    /// <summary>For this frame; nobody's wish is the light of the first stage.</summary>
    public void ShineLike(int stage) => wanted = stage;

    protected override void OnLateFrame()
    {
        if (wanted != shown) game.ambientFader.currentAmbientProfile = Tint(SceneList.Places[wanted - 1].light);
        (shown, wanted) = (wanted, 1);
    }

    /// <summary>The place of the menu stays, in other colours.</summary>
    static AmbientSetupClass Tint(AmbientSetupClass light) => Moods.Space with
    {
        sunColor = light.sunColor,
        gradientSky = light.gradientSky,
        gradientEquator = light.gradientEquator,
        gradientGround = light.gradientGround,
        skyColor = light == Moods.Space ? Moods.Space.skyColor : Hue(light.fogColor),
        setInstantly = false,
        fadeSpeed = FadeSpeed,
    };

    /// <summary>What a dark colour would be as light.</summary>
    public static Color Hue(Color color)
    {
        float strongest = MathF.Max(color.r, MathF.Max(color.g, color.b));
        return Color.Lerp(Color.White, (color * (1.4f / strongest)).WithAlpha(1), 0.75f);
    }
}
