/*
 * Moves one player's picture and name with a small state machine that OnFrame advances. PopIn
 * binds a player and starts the hop, DropOut unbinds him and starts the fall, and SlideToLocalX
 * sets the goal that the sideways glide follows in either motion. A newcomer has to get PopIn
 * first and SlideToLocalX before the next frame, or he glides in from his old place.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A controller on the lower edge of the screen. It hops up when its player comes, and falls when he goes, also in a pause.</summary>
public sealed class KorvoAvatar : Component
{
    const float secsPopIn = 0.75f, yPopInTop = 336, yPopInFinal = 100, gravityDropOut = 6400, elasticity = 10, snapDist = 4;
    const float Width = 116, IconSize = 46, LetterSize = 20;

    /// <summary>Its name stands in the line of the menu's hints.</summary>
    const float Raised = 13;

    enum Motion { None, PopIn, DropOut }

    [Needed] public UIRect rect = null!;
    [Needed] public UIImage bodyImage = null!;
    [Needed] public UIText textPlayerName = null!;

    KorvoPlayer? korvoPlayer;
    Motion motion;
    float time, yVel, xGoal;

    public static KorvoAvatar Add(SceneObject canvas)
    {
        var box = canvas.Box("Avatar", BottomLeft, 0, 0, Width, yPopInFinal);
        var avatar = new KorvoAvatar
        {
            rect = box.Get<UIRect>()!,
            bodyImage = box.Image("Body", null, Top, 0, Raised, IconSize, IconSize),
            textPlayerName = box.Text("Name", Top, 0, Raised - IconSize, Width, LetterSize, UIColors.Text),
        };
        avatar.rect.pivot = Top;
        box.Add(avatar);
        box.active = false;
        return avatar;
    }

    /// <summary>
    /// False from the moment DropOut is called, while the picture still falls, so the others can
    /// close the gap at once.
    /// </summary>
    public bool isThere => korvoPlayer != null;

    public void PopIn(KorvoPlayer player)
    {
        // Lets go of the former player first, so that a change of his name can't write over the
        // new one.
        korvoPlayer?.OnPlayerNameChanged -= OnNameChanged;
        korvoPlayer = player;
        player.OnPlayerNameChanged += OnNameChanged;
        textPlayerName.text = player.shortName;
        bodyImage.picture = player.isHardwareController ? PlayerIcons.HandHeld : PlayerIcons.Phone;
        owner.active = true;
        (motion, time) = (Motion.PopIn, 0);
    }

    public void DropOut()
    {
        korvoPlayer?.OnPlayerNameChanged -= OnNameChanged;
        korvoPlayer = null;
        (motion, yVel) = (Motion.DropOut, 0);
    }

    /// <summary>Who has just come is there at once.</summary>
    public void SlideToLocalX(float x)
    {
        xGoal = x;
        if (motion == Motion.PopIn && time == 0) rect.position.X = x;
    }

    /// <summary>
    /// The handler is attached only while a player is bound, so korvoPlayer isn't null here.
    /// </summary>
    void OnNameChanged(string nickName, string lastName) => textPlayerName.text = korvoPlayer!.shortName;

    protected override void OnFrame()
    {
        ref var at = ref rect.position;
        float way = (xGoal - at.X) * elasticity;
        // The glide covers a share of the remaining distance per step and would not quite arrive;
        // below 0.4 units (4 / elasticity) it jumps to the goal.
        at.X = MathF.Abs(way) < snapDist ? xGoal : at.X + way * Time.Step;
        switch (motion)
        {
            case Motion.PopIn:
                time += Time.Step;
                float angle = Math.Min(time / secsPopIn, 1) * MathF.PI;
                at.Y = MathF.Sin(angle) * yPopInTop;
                // The height is also under 100 on the way up, so the landing counts only after the
                // peak: 336 at 0.375 s, then down to 100 at about 0.68 s.
                if (angle <= MathF.PI / 2 || at.Y >= yPopInFinal) break;
                (at.Y, motion) = (yPopInFinal, Motion.None);
                break;
            case Motion.DropOut:
                yVel -= gravityDropOut * Time.Step;
                at.Y += yVel * Time.Step;
                // The picture stands 13 above the top of the box, so at -13 its upper edge has
                // just passed the edge of the screen.
                if (at.Y <= -Raised) owner.active = false;
                break;
        }
    }
}
