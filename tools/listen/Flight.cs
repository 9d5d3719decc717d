/*
 * Plays a stage with a pilot at the controls, saves the recording and prints its levels. Listen
 * steps the world until the stage is over or 36,000 frames have passed, runs on for a while, and
 * writes the mix, its three parts and a picture. Tell then sums up the recorder's measurements in
 * rows of five seconds and lists how often each sound played.
 */
using Shardwake.Tools;

namespace Shardwake;

/// <summary>A stage flown to its goal by a pilot, as the player hears it, and music, sounds and speech apart.</summary>
static class Flight
{
    const int MostSeconds = 600, SecondsAfterGoal = 12, Row = 5;

    public static void Listen(Stage stage, int difficulty, string folder)
    {
        using var world = new World();
        Rng.Seed(1);
        using var recorder = Audio.Record(SoundBank.All.Values, Music.Find);
        Game.Start(world, stage.id, prepare: game => game.difficulty = difficulty);
        var pilot = new Pilot();
        while (!CameraManager.isStageOver && Time.frame < MostSeconds * 60)
        {
            pilot.Act();
            world.Step();
        }
        // The pilot no longer acts, so a trigger it still held would stay down through the last 12
        // seconds.
        Input.player.Set(Actions.Fire, 0);
        world.Step(SecondsAfterGoal * 60);
        string file = Path.Combine(folder, $"{stage.scene}-{difficulty}");
        // Comes before the picture: Write makes the folder, which Save takes for granted.
        WaveFile.Write(file + ".wav", [.. recorder.left], [.. recorder.right]);
        foreach (var (name, track) in new[] { ("music", recorder.music), ("sounds", recorder.sounds), ("speech", recorder.speech) })
            WaveFile.Write($"{file}-{name}.wav", [.. track.left], [.. track.right]);
        Spectrogram.Save(file + ".png", [.. recorder.left]);
        Tell(recorder);
    }

    static void Tell(Recorder recorder)
    {
        Console.WriteLine("second  music  sounds  speech  limiter, all in dB");
        int row = (int)(Row / Recorder.BlockSeconds);
        // Goes by whole rows; a shorter rest at the end isn't printed.
        for (int i = 0; i + row <= recorder.moments.Count; i += row)
        {
            var span = recorder.moments.Slice(i, row);
            Console.WriteLine($"{i * Recorder.BlockSeconds,6:0}  {Mean(span, m => m.music),5:0}  {Mean(span, m => m.sounds),6:0}  " +
                $"{Mean(span, m => m.speech),6:0}  {Loudness.ToDecibels(span.Min(m => m.limiter)),7:0.0}");
        }
        Console.WriteLine($"Peak {Loudness.ToDecibels(recorder.left.Concat(recorder.right).Max(MathF.Abs)):0.0} dB");
        Console.WriteLine($"\n{"sound",-22}times  at once  loudest dB");
        foreach (var (name, tally) in recorder.tallies.OrderByDescending(pair => pair.Value.times))
            Console.WriteLine($"{name,-22}{tally.times,5}  {tally.most,7}  {Loudness.ToDecibels(tally.loudest),10:0.0}");
    }

    /// <summary>
    /// Averages squares, not levels: half the blocks at 1 and half at 0 give 0.71 rather than 0.5,
    /// before the step to decibels.
    /// </summary>
    static float Mean(List<Recorder.Moment> span, Func<Recorder.Moment, float> bus) =>
        Loudness.ToDecibels(MathF.Sqrt(span.Average(moment => bus(moment) * bus(moment))));
}
