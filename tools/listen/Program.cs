using System.Diagnostics;
using Shardwake;

// Writes sounds and music as WAV files and prints their figures: listen SOUND-OR-PLAYLIST… FOLDER; without names all.
string folder = args.LastOrDefault() ?? ".";
string[] wanted = args.Length > 1 ? args[..^1] : [];
Directory.CreateDirectory(folder);
Console.WriteLine($"{"name",-20} seconds  loud dB  peak dB  centre Hz  bass %  offset  made in ms");

foreach (var sound in SoundBank.All.Values.Where(sound => Wanted(sound.name)))
{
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
for (int language = 1; language <= lines.Length; language++)
{
    if (!Wanted("Voice")) break;
    var watch = Stopwatch.StartNew();
    Tell("Voice" + language, Voice.Speak(lines[language - 1], language).samples, watch);
}
return;

bool Wanted(string name) => wanted.Length == 0 || wanted.Contains(name);

void Tell(string name, float[] left, Stopwatch watch, float[]? right = null)
{
    double time = watch.Elapsed.TotalMilliseconds;
    WaveFile.Write(Path.Combine(folder, name + ".wav"), left, right);
    var (centre, bass) = Spectrum.Of(left);
    Console.WriteLine($"{name,-20} {left.Length / (float)Clip.Rate,7:0.00}  {Loudness.ToDecibels(Loudness.Of(left)),7:0.0}  " +
        $"{Loudness.ToDecibels(left.Max(MathF.Abs)),7:0.0}  {centre,9:0}  {bass * 100,6:0}  {left.Average(),6:0.000}  {time,7:0}");
}
