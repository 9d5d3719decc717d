using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A picture that comes out of the dark and goes back into it.</summary>
public sealed class LogoSplash : Film
{
    const float Fade = 2, Stay = 5;

    readonly Picture picture;
    UIImage logo = null!;

    public LogoSplash(Picture picture) => (this.picture, seconds) = (picture, Fade + Stay + Fade);

    public override void Build(SceneObject screen) => logo = screen.Image("Logo", picture, Center, 0, 0, picture.width, picture.height);

    public override void Show(float time) => logo.color = Color.White.WithAlpha(Math.Clamp(MathF.Min(time, seconds - time) / Fade, 0, 1));
}
