/*
 * Build lays both places over each other, and Show gives each its own five seconds, with alpha and
 * position worked out from the time alone. Build has to fill the list first.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Two of the six places by name, each with the badge of the one who waits there.</summary>
public sealed class AttractFilm : Film
{
    const float Each = 5, Fade = 0.6f;

    /// <summary>
    /// Counts from 1: clip 0 shows stages 1 and 2, clip 2 shows 5 and 6.
    /// </summary>
    readonly int firstStage;
    readonly List<CanvasGroup> places = [];

    /// <param name="clip">0 to 2.</param>
    public AttractFilm(int clip) => (firstStage, seconds) = (clip * 2 + 1, 2 * Each);

    public override void Build(SceneObject screen)
    {
        screen.Image("Night", null, Center, 0, 0, 1920, 1080).color = UIColors.Glass;
        for (int stage = firstStage; stage < firstStage + 2; stage++)
        {
            var group = new CanvasGroup();
            var place = screen.Box("Place", Center, 0, -60, 1400, 560).Add(group);
            place.Image("Badge", AchievementIcons.All[stage - 1], Left, 0, 0, 480, 480);
            place.Label(MenuTexts.StagesShort[stage - 1], Right, 0, 60, 840, 36);
            place.Label(MenuTexts.Stages[stage - 1], Right, 0, -10, 840, 64).color = UIColors.Text;
            places.Add(group);
        }
    }

    public override void Show(float time)
    {
        for (int i = 0; i < places.Count; i++)
        {
            float at = time - i * Each;
            // The nearer end of the five seconds decides: 0.3 seconds in gives 0.5, the middle is
            // held at 1, and outside its turn the negative value becomes 0.
            places[i].alpha = Math.Clamp(MathF.Min(at, Each - at) / Fade, 0, 1);
            places[i].owner.Get<UIRect>()!.position.X = 40 - 16 * at;
        }
    }
}
