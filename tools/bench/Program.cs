using Shardwake.Bench;

// dotnet run -c Release --project tools/bench [seconds of game time]
int seconds = args.Length > 0 ? int.Parse(args[0]) : 60;
Console.WriteLine($"{"scene",-34}{"ms a frame",12}{"worst",9}{"kB a second",13}{"x real time",13}");
foreach (var (name, build) in Scenes.All)
    Console.WriteLine(Figures.Measure(name, build, seconds));
Pictures.Measure();
