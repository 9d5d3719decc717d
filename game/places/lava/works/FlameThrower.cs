/*
 * Switches between Rest and Burn on one timer, while two shorter ones shift the danger against the
 * flame. Rest starts the flame, Burn enables and stretches the damage area, and PutOut, called
 * from the next Rest, ends both. All timers stand still while the burner is outside the screen
 * bounds.
 */
namespace Shardwake;

/// <summary>Burns for a while, rests for a while. The danger comes a little after the flame, and ends with it.</summary>
public sealed class FlameThrower : Component
{
    /// <summary>
    /// Counted from the flame's start, a round goes: danger at 3.5 ticks, Burn over at 15, all out
    /// at 21.25, flame again at 35. Idle must stay above the 6.25 of the delay, as only Rest counts
    /// that down.
    /// </summary>
    const float FirstIdle = 8, Idle = 20, Burning = 15, Flat = 0.001f, Growth = 0.11f;

    [Needed] public Particles pfxFlames = null!;

    /// <summary>What burns, stretched along its y.</summary>
    [Needed] public SceneObject goDamageArea = null!;
    [Needed] public Collider collDamageArea = null!;
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    public float damageAreaMaxScale = 4.2f;

    bool isBurning;
    float timer = FirstIdle, timerDeactivateCollider, timerActivateCollider, damageAreaScale;

    protected override void OnCreated() => PutOut();

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        if (!screenBoundsCheck.enmInside) return;
        bool isDue = Clock.CountDown(ref timer);
        if (isBurning) Burn(isDue);
        else Rest(isDue);
    }

    void Rest(bool isDue)
    {
        // In the first rest this timer is already at zero; the test of the collider keeps PutOut
        // from running every frame.
        if (Clock.CountDown(ref timerDeactivateCollider) && collDamageArea.enabled) PutOut();
        if (!isDue) return;
        (isBurning, timer, timerActivateCollider) = (true, Burning, 3.5f);
        pfxFlames.Play();
        if (owner.position.X > view.BorderLeft) Audio.Play(Sounds.Scorch, owner.position);
    }

    void Burn(bool isDue)
    {
        if (Clock.CountDown(ref timerActivateCollider))
        {
            collDamageArea.enabled = true;
            // The area grows only during Burn, and keeps its height through the delay before
            // PutOut.
            Stretch(Clock.Toward(damageAreaScale, damageAreaMaxScale, Growth));
        }
        if (!isDue) return;
        (isBurning, timer, timerDeactivateCollider) = (false, Idle, 6.25f);
    }

    void PutOut()
    {
        pfxFlames.Stop();
        collDamageArea.enabled = false;
        Stretch(Flat);
    }

    void Stretch(float scale)
    {
        damageAreaScale = scale;
        goDamageArea.localScale = new Vector3(1, scale, 1);
    }
}
