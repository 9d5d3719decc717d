/*
 * Builds a camera and a canvas with one progress bar, whose slider runs up to 100 and is held by a
 * LoadingScreenSlider.
 */
namespace Shardwake;

/// <summary>Bridges two scenes behind the closed cover.</summary>
public static class LoadingScene
{
    public static void Build(Scene scene)
    {
        scene.Add("Camera", o => o.Add(new Camera()));
        scene.Add("Canvas", o => o.Add(new Canvas()).Child("Progress", build: Bar));
    }

    static void Bar(SceneObject o)
    {
        // One image in two roles: a component of the bar's object and the part the slider works
        // on.
        var fill = new UIImage { color = Color.Hex(0x60d8ff) };
        var slider = new UISlider { max = 100, bar = fill };
        o.Add(new UIRect { size = new(600, 8), anchor = new(0.5f, 0.12f) }).Add(fill).Add(slider);
        o.Add(new LoadingScreenSlider { slider = slider });
    }
}
