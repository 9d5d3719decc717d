/*
 * Declares components and two value types that carry data and run no logic of their own; the one
 * method, SoundMeister.Play, has an empty body. BrfFlickerMultiMat builds on BrfPlanet and so has
 * its renderer, ambient values and colours as well.
 */
namespace Shardwake;

// They hold what they are given, and nobody asks for it.

public sealed class HealthSystem : Component
{
    /// <summary>
    /// The 10 belongs to maxHealth alone: currentHealth begins at 0.
    /// </summary>
    public float maxHealth = 10, currentHealth;
    public SceneObject? hitEffect, healthBar;
    public DeathSystem? deathScript;
    public bool isEnemy = true;
    public string tagName = "";
}

public sealed record BalancingProfile(float forceTouchStrength);
/// <summary>
/// Compared by value. Nothing checks that a minimum lies below its maximum, and the default has
/// four zeros.
/// </summary>
public readonly record struct Boundary(float xMin, float xMax, float zMin, float zMax);

/// <summary>Has channels, and plays on none of them.</summary>
public sealed class SoundMeister : Component
{
    /// <summary>
    /// Eight slots, each null until somebody fills it, so a reader has to check the slot first.
    /// </summary>
    public AudioSource?[] meisterSrc = new AudioSource?[8];

    public void Play(Clip sound, float volume, float tune) { }
}

public sealed class LocalizedTextDropdown : Component
{
    public string[] keyArray = [];
    public Dropdown? dropdown;
}

/// <summary>For a lamp of the briefings that would flicker.</summary>
public class BrfPlanet : Component
{
    [Needed] public Renderer rend = null!;
    /// <summary>
    /// ambient begins at 0, and nothing here holds it below maxAmbient.
    /// </summary>
    public float ambient, maxAmbient = 1.8f;
    public Color baseColor, finalColor;
}

public sealed class BrfFlickerMultiMat : BrfPlanet
{
    public int matAmount;
}

public sealed class MMAchHighlighter : Component
{
    public UIButton[] achButtons = [];
    public UIImage[] achImgLocked = [], achImgUnlocked = [];
}

public sealed class SaveLoadLogVars : Component
{
    public UIText? txtPlayerVars, txtAchVars, txtSettingsVars;
}

public sealed class SaveTestRandomizer : Component
{
    public UIText? saveTestText, enmKillTestText;
    public int randomNumber = -1;
}

public sealed class DeathSystem : Component;
public sealed class ExampleRenderTexturePlayback : Component;
public sealed class SimplePreloader : Component;
public sealed class TestVibration : Component;
