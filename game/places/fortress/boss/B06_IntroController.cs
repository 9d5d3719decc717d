/*
 * Plays two moves that run apart from each other. From its first frame the tile glides and turns
 * to its target, and Shut marks the landing once. The head stays hidden until the cutscene is at
 * scene 3; while that scene lasts, LightUp brightens it frame by frame.
 */
namespace Shardwake;

/// <summary>A cell tumbles into the hole through which the ship has come, and shuts it; then a face lights up in the dark.</summary>
public sealed class B06_IntroController : Component
{
    const float TilePerTick = 0.02f, LightPerTick = 0.022f;

    [Needed] public SceneObject goTile = null!, goBossHead = null!;
    public Renderer[] rendBossHead = [];
    public Vector3 tileStart, tileTarget;

    readonly PerlinValueRanged perlinValueRanged = new();
    /// <summary>
    /// Mixed as plain numbers, not as rotations, so the tile really tumbles: X runs through 600
    /// degrees and Y through 500.
    /// </summary>
    readonly Vector3 tileStartTurn = new(-600, 590, -300), tileTargetTurn = new(0, 90, 30);
    float tileProg, lightProg;
    bool isShut;

    protected override void OnStarted() => goBossHead.active = false;

    protected override void OnFrame()
    {
        bool isThere = Clock.Advance(ref tileProg, TilePerTick);
        goTile.position = Mathfx.Coserp(tileStart, tileTarget, tileProg);
        goTile.eulerAngles = Mathfx.Coserp(tileStartTurn, tileTargetTurn, tileProg);
        if (isThere && !isShut) Shut();
        if (view.cutSceneGeneric!.currentScene == 3) LightUp();
    }

    void Shut()
    {
        isShut = true;
        Audio.Play(Sounds.Clang, goTile.position);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        game.rumblePresets.RumbleThudGeneric();
    }

    void LightUp()
    {
        if (!goBossHead.active)
        {
            goBossHead.active = true;
            Audio.Play(Sounds.MaskWake, goBossHead.position);
            game.rumblePresets.RumbleB08Introscene();
        }
        Clock.Advance(ref lightProg, LightPerTick);
        // The flicker is scaled by lightProg, so the face starts at a steady 0.06 and ends between
        // 1 and 1.3.
        float glow = Mathfx.Coserp(0.06f, 1, lightProg) + perlinValueRanged.Get(33, 5, 0, 0.3f) * lightProg;
        foreach (var look in rendBossHead) look.color = Color.White * glow;
    }
}
