using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Who made it, and what it is called: each comes, can be read, and goes.</summary>
public sealed class IntroLogos : Component
{
    const float FadeSeconds = 1.5f, ReadSeconds = 1.8f;

    static readonly Picture stones = Sketch.Make("Four shards", 256,
        [
            new("M50 4L62 24L50 44L38 24Z M50 56L62 76L50 96L38 76Z M24 30L36 50L24 70L12 50Z M76 30L88 50L76 70L64 50Z", 0xd8f2ff),
            new("M50 4L62 24L50 44Z M50 56L62 76L50 96Z M24 30L36 50L24 70Z M76 30L88 50L76 70Z", 0x7fdcf5),
        ]);

    readonly CanvasGroup[] groups = new CanvasGroup[2];
    int shown = -1;
    float time;

    public static IntroLogos Add(Scene scene)
    {
        var logos = new IntroLogos();
        scene.Add("Logos", o =>
        {
            var team = o.Canvas("Team", UILayers.Letterbox);
            team.Image("Shards", stones, Center, 480, 0, 300, 300);
            var name = o.Canvas("Name", UILayers.Letterbox);
            TitleName.AddStill(name, 1080, 290, 700);
            logos.groups[0] = team.Get<CanvasGroup>()!;
            logos.groups[1] = name.Get<CanvasGroup>()!;
            o.Add(logos);
        });
        return logos;
    }

    /// <summary>0 is who made it, 1 the game.</summary>
    public void Show(int which) => (shown, time) = (which, 0);

    protected override void OnFrame()
    {
        time += Time.delta;
        bool isSeen = view.cutsceneActive && !game.DEV_FootageRecordMode;
        float alpha = MathF.Min(time, FadeSeconds * 2 + ReadSeconds - time) / FadeSeconds;
        for (int i = 0; i < groups.Length; i++) groups[i].alpha = isSeen && i == shown ? Math.Clamp(alpha, 0, 1) : 0;
    }
}
