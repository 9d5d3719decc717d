/*
 * Each frame Update chooses one preset from what the game is doing, then gives it to the lights of
 * every ready controller and, as an effect with a colour, to the ring on the console. Both sides
 * remember what they were last given, so lights are set only on a change.
 */
namespace Shardwake;

/// <summary>Lets the lights of controllers and console follow the game: the weapon in flight, the buttons of a question, what is being taught.</summary>
sealed class LightShow(Controllers console, Questions questions)
{
    const float CrawlSpeed = 24;
    static readonly Color red = Color.Hex(0xff1808), blue = Color.Hex(0x1050ff);

    /// <summary>By slot: who has been sent something, and what.</summary>
    readonly (KorvoPlayer? player, ControllerLightPreset preset, Color weapon, bool isTurned)[] shown =
        new (KorvoPlayer?, ControllerLightPreset, Color, bool)[Players.MAX_PLAYERS];
    (Func<Color, Color, Color, byte[]> effect, Color color)? onRing;

    static Color weapon => MainWeapons.current.controllerLight;

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        var preset = Choose();
        // Relies on the order of the enum: InGame and what follows it belong to flight. In the
        // tutorial only the pilot gets these.
        bool isLesson = game.gameMode == Modes.Tutorial && preset >= ControllerLightPreset.InGame;
        foreach (var player in console.players)
        {
            // Clearing the slot of someone away or not ready makes Show set the lights again on
            // return.
            if (player is { isConnected: true, isReady: true })
                Show(player, isLesson && player != console.players.pilot ? ControllerLightPreset.Default : preset);
            else shown[player.controllerIndex] = default;
        }
        ShowOnRing(questions.isAskedToContinue ? (RingEffects.Pulsate, red) : preset switch
        {
            ControllerLightPreset.Loading => (RingEffects.FullCrawl, blue),
            >= ControllerLightPreset.InGame => (RingEffects.CenterCrawl, weapon),
            _ => (RingEffects.Pulsate, blue),
        });
    }

    ControllerLightPreset Choose()
    {
        // The first that applies wins: loading, a question, not being in play, a flight without
        // lessons, then what the lesson opens.
        if (game.sceneLoaderAsync.loadingInProgress) return ControllerLightPreset.Loading;
        if (questions.isAsking) return ControllerLightPreset.DecisionRedGreen;
        if (!console.system.isGameInPlay) return ControllerLightPreset.Default;
        if (!StageManager.exists || stage.tutLogic is not { } lessons) return ControllerLightPreset.InGame;
        return lessons.lesson?.opens switch
        {
            TutorialGates.Steering => ControllerLightPreset.TutorialMove,
            TutorialGates.Attract => ControllerLightPreset.TutorialAttract,
            TutorialGates.Blade => ControllerLightPreset.TutorialBulletBlade,
            _ => ControllerLightPreset.InGame,
        };
    }

    void Show(KorvoPlayer player, ControllerLightPreset preset)
    {
        var wanted = (player, preset, weapon, player.isTurned);
        // The player is compared too, so a newcomer in the same slot gets the lights even if the
        // preset is the same.
        if (shown[player.controllerIndex] == wanted) return;
        shown[player.controllerIndex] = wanted;
        // Of may give null, and then the lights just stay dark; otherwise nothing of the earlier
        // look remains beneath the new one.
        ControllerLook.Darken(player.controllerLights);
        ControllerLook.Of(preset, weapon)?.Show(player.controllerLights, player.isTurned);
    }

    void ShowOnRing((Func<Color, Color, Color, byte[]> effect, Color color) look)
    {
        // Returns before onRing is set, so without a screen the look is tried again in the next
        // frame.
        if (look == onRing || !ControllerScreen.exists) return;
        onRing = look;
        var (ring, color) = (ControllerScreen.instance.ring, look.color);
        ring.Assign(look.effect(color * 0.2f, color * 0.7f, Color.Lerp(color, Color.White, 0.35f)), 0, LEDSimulator.NUM_CONSOLE_LEDS);
        ring.Crawl(CrawlSpeed);
    }
}
