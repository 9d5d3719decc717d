/*
 * Renders sounds, music and speech to files and prints figures for them. The first word can choose
 * a flight or the parts of pieces, which do their work and return early; anything else is checked
 * as a list of names before the table begins. Tell saves and measures one recording, and End
 * closes a run that succeeded by printing the folder and returning 0.
 */
using System.Diagnostics;
using Shardwake;

// Writes what the game sounds like as WAV files and prints its figures.
// listen SOUND-OR-PLAYLIST… [--out DIR]        single sounds and music; without names all
// listen parts PLAYLIST… [--out DIR]           music with each of its instruments alone
// listen flight STAGE DIFFICULTY [--out DIR]   a whole stage, played by a pilot
int option = Array.IndexOf(args, "--out");
string folder = option >= 0 && option + 1 < args.Length ? args[option + 1] : Path.Combine(Path.GetTempPath(), $"sounds-{Environment.ProcessId}");
// Cuts out the option and its value wherever they stand: a --out dir b leaves a and b.
string[] wanted = option < 0 ? args : [.. args[..option], .. args.Skip(option + 2)];
// Matches only with exactly two words after it; otherwise flight is looked up as a name below.
if (wanted is ["flight", var id, var difficulty])
{
    if (StageTable.Find(id) is not { } stage)
    {
        Console.Error.WriteLine($"There is no stage {id}.");
        return 1;
    }
    Flight.Listen(stage, int.Parse(difficulty), folder);
    return End();
}
if (wanted is ["parts", .. var pieces])
{
    foreach (string piece in pieces)
    {
        if (Music.Find(piece) is not { } score) continue;
        foreach (var (name, instrument) in Instruments.All.Where(pair => score.Uses(pair.Value)))
        {
            var (left, right) = Recording.Of(score.Only(instrument), score.length);
            WaveFile.Write(Path.Combine(folder, $"{piece}-{name}.wav"), left, right);
        }
    }
    return End();
}
// Voice has to be let through by name, as neither table is asked for it later. Checking first
// means that one wrong name stops the run before anything is made.
if (wanted.FirstOrDefault(name => name != "Voice" && !SoundBank.All.ContainsKey(name) && !Playlists.All.Contains(name)) is { } unknown)
{
    Console.Error.WriteLine($"Nothing sounds by the name of {unknown}.");
    return 1;
}
Console.WriteLine($"{"name",-20} seconds  loud dB  peak dB  offset  made in ms  centre Hz  octaves from 31 Hz in dB");

foreach (var sound in SoundBank.All.Values.Where(sound => Wanted(sound.name)))
{
    // Starts before the samples are asked for, so that making them counts if it happens then.
    var watch = Stopwatch.StartNew();
    float[] samples = sound.clips[0].samples;
    Tell(sound.name, [.. samples.Select(sample => sample * sound.gain)], watch);
}
foreach (string playlist in Playlists.All.Where(Wanted))
{
    if (Music.Find(playlist) is not { } score) continue;
    var watch = Stopwatch.StartNew();
    var (left, right) = Recording.Of(score, score.length + 3);
    Tell(playlist, left, watch, right);
}
string[] lines =
[
    "Pilot, the outpost has gone silent. I don't like it when things go silent.",
    "Pilot, der Außenposten schweigt. Ich mag es nicht, wenn es still wird.",
    "パイロット、前哨基地から応答がない。静かなのは苦手なんだ。",
];
// The number passed to Voice.Speak starts at 1 and the array at 0, so the order of the lines
// decides which language each is spoken in.
for (int language = 1; language <= lines.Length; language++)
{
    if (!Wanted("Voice")) break;
    var watch = Stopwatch.StartNew();
    Tell("Voice" + language, Voice.Speak(lines[language - 1], language).samples, watch);
}
return End();

int End()
{
    Console.WriteLine(folder);
    return 0;
}

bool Wanted(string name) => wanted.Length == 0 || wanted.Contains(name);

void Tell(string name, float[] left, Stopwatch watch, float[]? right = null)
{
    // Read first, so that saving and analysing don't count.
    double time = watch.Elapsed.TotalMilliseconds;
    WaveFile.Write(Path.Combine(folder, name + ".wav"), left, right);
    Spectrogram.Save(Path.Combine(folder, name + ".png"), left);
    // The figures and the picture come from the left channel alone, in stereo too.
    var (centre, octaves) = Spectrum.Of(left);
    Console.WriteLine($"{name,-20} {left.Length / (float)Clip.Rate,7:0.00}  {Loudness.ToDecibels(Loudness.Of(left)),7:0.0}  " +
        $"{Loudness.ToDecibels(left.Max(MathF.Abs)),7:0.0}  {left.Average(),6:0.000}  {time,10:0}  {centre,9:0}  " +
        string.Join(" ", octaves.Select(octave => $"{octave,3:0}")));
}
