// snapshot SCENE [--at 3,10.5] [--size 1280x720] [--out DIR] [--seed N]   pictures of a scene after so many seconds
// snapshot model NAME      one model from four sides: a Mesh field, as Class.Field or Field
// snapshot sheet CLASS     all Mesh fields of a class with their names
using System.Globalization;
using Shardwake;

if (args.Length == 0)
{
    Console.WriteLine("Scenes: " + string.Join(", ", SceneList.All.Keys));
    return 1;
}

string Option(string name, string otherwise) =>
    Array.IndexOf(args, "--" + name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : otherwise;

var moments = Option("at", "3").Split(',').Select(s => double.Parse(s, CultureInfo.InvariantCulture)).Order();
var size = Option("size", "1280x720").Split('x').Select(int.Parse).ToArray();
string folder = Option("out", Path.Combine(Path.GetTempPath(), "shots"));

using var world = new World { scenes = { known = SceneList.All } };
Rng.Seed(int.Parse(Option("seed", "1")));
if (!world.scenes.Load(args[0])) return 1;
using var snapshot = new Snapshot(size[0], size[1]);
foreach (double moment in moments)
{
    while (Time.frame < moment * 60) world.Step();
    string file = Path.Combine(folder, FormattableString.Invariant($"{args[0]}-{moment}.png"));
    using var picture = snapshot.Take(world);
    Snapshot.Save(picture, file);
    Console.WriteLine(file);
}
return 0;
