namespace Shardwake;

/// <summary>Lets the lights of controllers and console follow the game: the weapon in flight, the buttons of a question, what is being taught.</summary>
sealed class LightShow(Controllers console, Questions questions)
{
    const float CrawlSpeed = 24;

    /// <summary>By slot: who has been sent something, and what.</summary>
    readonly (KorvoPlayer? player, ControllerLightPreset preset, Color weapon, bool isTurned)[] shown =
        new (KorvoPlayer?, ControllerLightPreset, Color, bool)[Players.MAX_PLAYERS];
    ConsoleLightFxPreset? onRing;

    static Color weapon => ControllerLook.WeaponColors[Math.Clamp(game.playerWpnType, 0, 3)];

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        var pilot = console.players.pilot;
        var preset = Choose();
        foreach (var player in console.players)
        {
            if (player is { isConnected: true, isReady: true })
                Show(player, preset >= ControllerLightPreset.TutorialMove && player != pilot ? ControllerLightPreset.Default : preset);
            else shown[player.controllerIndex] = default;
        }
        ShowOnRing(questions.isAskedToContinue ? ConsoleLightFxPreset.Continue : preset switch
        {
            ControllerLightPreset.Loading => ConsoleLightFxPreset.Loading,
            >= ControllerLightPreset.InGame => ConsoleLightFxPreset.InGameYellow + Math.Clamp(game.playerWpnType, 0, 3),
            _ => ConsoleLightFxPreset.Default,
        });
    }

    ControllerLightPreset Choose()
    {
        if (game.sceneLoaderAsync.loadingInProgress) return ControllerLightPreset.Loading;
        if (questions.isAsking) return ControllerLightPreset.DecisionRedGreen;
        if (!console.system.isGameInPlay) return ControllerLightPreset.Default;
        if (!StageManager.exists || stage.tutLogic is not { } lessons) return ControllerLightPreset.InGame;
        return lessons.lessons.ElementAtOrDefault(lessons.step)?.opens switch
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
        if (shown[player.controllerIndex] == wanted) return;
        shown[player.controllerIndex] = wanted;
        ControllerLook.Darken(player.controllerLights);
        ControllerLook.Of(preset, weapon)?.Show(player.controllerLights, player.isTurned);
    }

    void ShowOnRing(ConsoleLightFxPreset preset)
    {
        if (preset == onRing || !ControllerScreen.exists) return;
        onRing = preset;
        var ring = ControllerScreen.instance.ring;
        ring.Assign(Encode(preset), 0, LEDSimulator.NUM_CONSOLE_LEDS);
        ring.Crawl(CrawlSpeed);
    }

    static byte[] Encode(ConsoleLightFxPreset preset) => preset switch
    {
        ConsoleLightFxPreset.Loading => Shades(RingEffects.FullCrawl, Color.Hex(0x1050ff)),
        ConsoleLightFxPreset.Continue => Shades(RingEffects.Pulsate, Color.Hex(0xff1808)),
        >= ConsoleLightFxPreset.InGameYellow and <= ConsoleLightFxPreset.InGameGreen =>
            Shades(RingEffects.CenterCrawl, ControllerLook.WeaponColors[preset - ConsoleLightFxPreset.InGameYellow]),
        _ => Shades(RingEffects.Pulsate, Color.Hex(0x1050ff)),
    };

    static byte[] Shades(Func<Color, Color, Color, byte[]> effect, Color color) =>
        effect(color * 0.2f, color * 0.7f, Color.Lerp(color, Color.White, 0.35f));
}
