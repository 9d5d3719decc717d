/*
 * Turns key presses into the state and events of a fake controller. Press acts at once on the
 * phone it is given, while Update, called each frame, ends the taps and strokes whose time is
 * over. Between the two, the fields hold the phone concerned and the moment of release, so
 * choosing another phone meanwhile doesn't redirect it.
 */
namespace Shardwake;

/// <summary>Plays a controller with the keys of a terminal, which doesn't tell when one is let go: directions stay, buttons spring back.</summary>
public sealed class Keys
{
    public const string Help = """
        arrows fly, 5 rests, Z X C V buttons (capitals hold), T tilts, 1 to 4 answer, R is ready, W withdraws, < > stroke the screen
        H home menu, + - volume, N next person, L leaves, K plays dead or comes back, Tab next controller, Q quits the game, Esc ends this
        """;

    const string Buttons = "zxcv";
    static readonly string[] people = ["Ann", "Ben", "Cleo", "Dan"];
    const long Tap = TimeSpan.TicksPerSecond / 10, Stroke = 2 * Tap;
    const float StrokeLength = 0.4f;

    Phone? tapped, stroked;
    long release, strokeEnd;
    int strokeWay, person;
    bool isMenuOpen, isTilted;
    byte volume = 128;

    public void Press(ConsoleKeyInfo key, Phone phone)
    {
        var controller = phone.controller;
        // Comes before the channel check, so a phone can fall silent or wake without a slot. The
        // keys below may send events, which need the channel.
        if (key.KeyChar is 'k' or 'K') phone.isDead = !phone.isDead;
        if (controller.channel == null) return;

        controller.disc = key.Key switch
        {
            ConsoleKey.UpArrow => Vector2.UnitY,
            ConsoleKey.DownArrow => -Vector2.UnitY,
            ConsoleKey.LeftArrow => -Vector2.UnitX,
            ConsoleKey.RightArrow => Vector2.UnitX,
            _ => key.KeyChar == '5' ? null : controller.disc,
        };
        int button = Buttons.IndexOf(char.ToLowerInvariant(key.KeyChar));
        // Shifting from 2 leaves bit 1 to the home button: z gives 2, x 4, c 8 and v 16.
        if (button >= 0 && key.KeyChar != '\0') PressButton(2 << button, phone, isHeld: char.IsUpper(key.KeyChar));

        switch (char.ToLowerInvariant(key.KeyChar))
        {
            case >= '1' and <= '4': phone.screen.Answer(key.KeyChar - '0'); break;
            case '<' or '>': (stroked, strokeEnd, strokeWay) = (phone, LinkClock.now + Stroke, key.KeyChar == '>' ? 1 : -1); break;
            case 'r': controller.Say(EventCode.Ready); break;
            case 'w': controller.Say(EventCode.Withdraw); break;
            case 'n':
                string name = people[person++ % people.Length];
                controller.Say(EventCode.Name, frame => frame.WriteString(name).WriteString("").WriteString(name));
                break;
            case 'l':
                // The farewell is sent first; the silence after it keeps heartbeats from bringing
                // the controller back. K wakes it again.
                controller.Leave();
                phone.isDead = true;
                break;
            case 'q': controller.Say(EventCode.EndGame); break;
            case 't':
                isTilted = !isTilted;
                Say(EventCode.OrientationChanged, (byte)(isTilted ? Orientation.LandscapeRight : Orientation.LandscapeLeft));
                break;
            case 'h':
                isMenuOpen = !isMenuOpen;
                Say(EventCode.HomeMenuActivity, (byte)(isMenuOpen ? HomeMenuAction.OpenMenu : HomeMenuAction.None));
                break;
            case '+' or '-':
                // Reckoned as int and clamped before the cast, so it stops at the ends instead of
                // wrapping: 240 and 16 give 255, not 0.
                volume = (byte)Math.Clamp(volume + (key.KeyChar == '+' ? 16 : -16), 0, 255);
                Say(EventCode.ChangeAudioVolume, (byte)VolumeKind.Master, volume);
                break;
        }

        void Say(EventCode code, params byte[] payload) => controller.Say(code, frame => frame.WriteBytes(payload));
    }

    /// <summary>Once a frame.</summary>
    public void Update(long now)
    {
        if (stroked != null) MoveFinger(stroked.controller, now);
        if (tapped == null || now < release) return;
        tapped.controller.buttons = 0;
        tapped = null;
    }

    void MoveFinger(FakeController controller, long now)
    {
        // The share of time left runs from 1 to 0, so > moves x from 0.3 to 0.7 and < the other
        // way. Past the end the finger lifts, and stroked is cleared so that later frames leave
        // touch alone.
        controller.touch = now > strokeEnd ? null : new(0.5f - strokeWay * StrokeLength * ((float)(strokeEnd - now) / Stroke - 0.5f), 0.5f);
        if (controller.touch == null) stroked = null;
    }

    void PressButton(int bit, Phone phone, bool isHeld)
    {
        // A capital toggles: the first sets the bit, the second clears it. A tap sets it and
        // leaves the clearing to Update, a tenth of a second later.
        phone.controller.buttons = isHeld ? phone.controller.buttons ^ bit : phone.controller.buttons | bit;
        if (!isHeld) (tapped, release) = (phone, LinkClock.now + Tap);
    }
}
