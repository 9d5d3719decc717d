namespace Shardwake;

/// <summary>Crackles while its flame burns, and shakes the pad.</summary>
public sealed class FxScorch : Component
{
    /// <summary>Without one it crackles all the time, and leaves the pad alone.</summary>
    public Particles? pfxSystem;
    public string sndGrpScorch = Sounds.Scorch;

    float timerScorchSnd, timerRumble;

    protected override void OnFrame()
    {
        if (Time.scale == 0 || pfxSystem is { isPlaying: false }) return;
        if (Clock.CountDown(ref timerScorchSnd))
        {
            Audio.Play(sndGrpScorch, owner.position);
            timerScorchSnd = Rng.Range(2.7f, 3.3f);
        }
        if (pfxSystem == null || !Clock.CountDown(ref timerRumble)) return;
        game.rumblePresets.RumbleScorch();
        timerRumble = Rng.Range(0.2f, 0.5f);
    }
}
