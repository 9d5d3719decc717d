// bench                made-up crowds, a busy picture, and how evenly things move on screens of several rates
// bench weapons        the damage that each weapon does
// bench STAGE          one stage, by id or scene: what its frames cost, then what it is like to play
// bench STAGE trials   only the second
// bench arcade         what a good player earns in the arcade stages
// bench rush           how long a good player needs for the boss rush
// bench earned         which achievements a good player earns in each flight of the mission
// bench mission        the whole mission on each difficulty: what the ship brings to each scene, and what that costs
// bench endurance      a day of careless play, from first starts on: errors, stages without a way out, lost saves, growth of memory
using Shardwake;
using Shardwake.Bench;

switch (args)
{
    case []:
        Console.WriteLine($"{"scene",-34}{"ms a frame",12}{"worst",9}{"kB a second",13}{"x real time",13}");
        foreach (var (name, build) in Scenes.All) Console.WriteLine(Figures.Measure(name, build, seconds: 60));
        Pictures.Measure();
        Evenness.Print();
        return 0;
    case ["weapons"]:
        Weapons.Print();
        return 0;
    case ["arcade"]:
        Arcade.Print();
        return 0;
    case ["rush"]:
        foreach (var player in Trials.Players) Rush.Print(player);
        return 0;
    case ["earned"]:
        Earned.Print();
        return 0;
    case ["mission"]:
        foreach (var player in Trials.Players) Mission.Print(player);
        return 0;
    case ["endurance"]:
        return Endurance.Print();
}
bool isOnlyTrials = args is [_, "trials"];
var measured = StageTable.stages.Where(stage => IsFlown(stage) || (!isOnlyTrials && (stage.kind != StageKind.Menu || stage.id == StageTable.Opener)));
if (StageTable.Find(args[0]) is not { } stage || !measured.Contains(stage))
{
    Console.Error.WriteLine("This can be measured: " + string.Join(", ", measured.Select(stage => $"{stage.scene} ({stage.id})")));
    return 1;
}
if (!isOnlyTrials)
{
    using var flight = new Flight(stage);
    flight.Fly();
    flight.Print();
}
if (IsFlown(stage)) Trials.Print(stage);
return 0;

// films and lessons are the same for every player
static bool IsFlown(Stage stage) => stage.kind is not (StageKind.Menu or StageKind.Tutorial or StageKind.Briefing or StageKind.Outro);
