namespace Shardwake;

/// <summary>Half of a rumble: how strong (0 to 1000), along which curve, and how much of it passes in a tick.</summary>
public readonly record struct RumblePhase(float strength, Func<float, float, float, float>? curve, float speed);

/// <summary>Mixes all running rumbles for the two motors of the pad.</summary>
public sealed class RumbleController : Component
{
    const float Full = 1000;

    readonly Motor low = new(), high = new();

    /// <summary>Ends all rumble in the next frame.</summary>
    public bool joyRumbleStop;

    /// <summary>0 to 1.</summary>
    public float currentLow { get; private set; }
    public float currentHigh { get; private set; }

    /// <summary>Rises to the first strength, then falls from the second. Ignored while nobody is flying.</summary>
    public void RumbleCall(bool isHigh, RumblePhase rise, RumblePhase fall)
    {
        if (game.rumbleStrength <= 0 || ui.transitionScreenManager.isClosed || ui.resultScreenManager.isShown) return;
        (isHigh ? high : low).Begin(rise, fall);
    }

    /// <summary>Runs on while the game is paused, so that a pause never leaves the pad shaking.</summary>
    protected override void OnFrame()
    {
        if (joyRumbleStop)
        {
            low.Stop();
            high.Stop();
            joyRumbleStop = false;
        }
        const float ticks = Lib.vadTimeFac * Time.Step;
        currentLow = low.Mix(ticks) / Full;
        currentHigh = high.Mix(ticks) / Full;
        Input.player.rumble = isInHand && Time.delta > 0 ? new Vector2(currentLow, currentHigh) * game.rumbleStrength : default;
    }

    /// <summary>A pad that lies beside the keyboard would only rattle. In the menu it answers to whoever sets its strength.</summary>
    static bool isInHand => game.controlStyle == GameManager.ControlStyle.HardwareController || game.currentStage == StageTable.MainMenu;

    /// <summary>Up to six rumbles at once, of which the strongest is felt.</summary>
    sealed class Motor
    {
        readonly Slot[] slots = new Slot[6];

        /// <summary>Takes the first slot that is silent now; without one the rumble is dropped.</summary>
        public void Begin(RumblePhase rise, RumblePhase fall)
        {
            int free = Array.FindIndex(slots, slot => slot.level == 0);
            if (free >= 0) slots[free] = new Slot { rise = rise, fall = fall, direction = 1 };
        }

        public void Stop() => Array.Clear(slots);

        public float Mix(float ticks)
        {
            float strongest = 0;
            foreach (ref var slot in slots.AsSpan())
            {
                slot.Advance(ticks);
                strongest = Math.Max(strongest, slot.level);
            }
            return Math.Min(strongest, Full);
        }
    }

    struct Slot
    {
        public RumblePhase rise, fall;
        public float prog, level;

        /// <summary>1 rising, -1 falling, 0 idle.</summary>
        public int direction;

        public void Advance(float ticks)
        {
            level = 0;
            if (direction == 0) return;
            prog = Math.Clamp(prog + (direction > 0 ? rise.speed : -fall.speed) * ticks, 0, 1);
            if (direction > 0 && prog == 1) direction = -1;
            else if (direction < 0 && prog == 0) direction = 0;
            var phase = direction > 0 ? rise : fall;
            if (direction != 0 && phase.curve != null) level = phase.curve(0, phase.strength, prog);
        }
    }
}
