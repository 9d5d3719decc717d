// bench           made-up crowds and a busy picture
// bench weapons   the damage that each weapon does
// bench STAGE     the figures of one stage, by id or scene, flown to its goal by a pilot
using Shardwake;
using Shardwake.Bench;

if (args is ["weapons"])
{
    Weapons.Print();
    return 0;
}
if (args.Length > 0)
{
    if (StageTable.Find(args[0]) is not { } stage)
    {
        Console.Error.WriteLine($"There is no stage {args[0]}.");
        return 1;
    }
    using var flight = new Flight(stage);
    flight.Fly();
    flight.Print();
    return 0;
}

Console.WriteLine($"{"scene",-34}{"ms a frame",12}{"worst",9}{"kB a second",13}{"x real time",13}");
foreach (var (name, build) in Scenes.All) Console.WriteLine(Figures.Measure(name, build, seconds: 60));
Pictures.Measure();
return 0;
