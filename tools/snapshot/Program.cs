// snapshot SCENE [--at 3,10.5] [--size 1280x720] [--out DIR] [--seed N]   pictures of a scene after so many seconds
//          [--press Pause@4,Fire@1-9,Horizontal=-1@3-5]   meanwhile with Pause pressed at 4 s, Fire held from 1 to 9 s, the stick pushed left
//                                           (Fire leads from the title to the menu; there it is Up, Down, Confirm and Back)
//          [--pilot]   played by a pilot, without cutscenes
//          [--shots 1.5]   its cutscene in one sheet: a row for each shot, a picture every so many seconds
//          [--difficulty 3]   easy is 1
//          [--language pol]   with Polish texts: named like the files in game/content/texts
//          [--say 52]   while Ziri says a line, by its key in the same place
// snapshot model NAME [--out DIR]     one of the models, templates or kinds of scenery from four sides, as Name or Class.Name
// snapshot sheet CLASS [--out DIR]    all of a class with their names and numbers of triangles
// snapshot lineup CLASS SCENE [--out DIR]   all meshes of a class as they are seen in flight: from the side, in true size, before that sky
using System.Globalization;
using Shardwake;
using Shardwake.Tools;
using SkiaSharp;

string Option(string name, string otherwise) =>
    Array.IndexOf(args, "--" + name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : otherwise;

string folder = Option("out", Path.Combine(Path.GetTempPath(), $"shots-{Environment.ProcessId}"));

void Save(SKBitmap picture, string name)
{
    string file = Path.Combine(folder, name + ".png");
    Snapshot.Save(picture, file);
    picture.Dispose();
    Console.WriteLine(file);
}

int Fail(string trouble)
{
    Console.Error.WriteLine(trouble);
    return 1;
}

if (args is ["model", var model, ..])
{
    var found = Models.Find(model);
    if (found.Length == 0) return Fail($"There is nothing to see called {model}.");
    Save(Models.FourSides(found[0].model), model);
    return 0;
}

if (args is ["sheet", var type, ..])
{
    var found = Models.Find(type + ".*");
    if (found.Length == 0) return Fail($"There is no class {type} with models.");
    Save(Models.Sheet(found), type);
    return 0;
}

if (args is ["lineup", var kind, var place, ..])
{
    var found = Models.Find(kind + ".*").Where(m => m.model is Mesh).ToArray();
    if (found.Length == 0) return Fail($"There is no class {kind} with meshes.");
    if (StageTable.Find(place) is not { } sky) return Fail($"There is no scene {place}.");
    Save(Lineup.Take(found, sky.id), $"{kind}-{place}");
    return 0;
}

if (StageTable.Find(args.FirstOrDefault()) is not { } stage)
    return Fail("snapshot SCENE or stage id, one of " + string.Join(", ", StageTable.stages.Select(s => $"{s.scene} ({s.id})")));

Presses[] presses;
double[] moments;
int[] size;
int difficulty, seed;
try
{
    presses = Presses.Read(Option("press", ""));
    moments = [.. Option("at", "3").Split(',').Select(moment => double.Parse(moment, CultureInfo.InvariantCulture)).Order()];
    size = [.. Option("size", "1280x720").Split('x').Select(int.Parse)];
    (difficulty, seed) = (int.Parse(Option("difficulty", "1")), int.Parse(Option("seed", "1")));
}
catch (FormatException fault)
{
    return Fail(fault.Message);
}
if (size.Length != 2) return Fail("A size is written like 1280x720.");
string wanted = Option("language", "eng");
int language = int.TryParse(wanted, out int number) ? number : Array.IndexOf(LocalizationManager.Languages, wanted) + 1;
if (language == 0) return Fail($"There is no language {wanted}, only " + string.Join(", ", LocalizationManager.Languages));
using var world = new World();
Rng.Seed(seed);
bool isPlayed = args.Contains("--pilot");
var pilot = new Pilot();
var student = new PilotStudent();
void Prepare(GameManager game)
{
    game.cutscenesEnabled = !isPlayed;
    game.difficulty = difficulty;
    game.langText = language;
    LocalizationManager.instance.UpdateTextDatabases();
}
if (!Game.Start(world, stage.id, prepare: Prepare)) return 1;
if (int.TryParse(Option("say", ""), out int line)) ui.tppManager.Say(line);
if (args.Contains("--shots"))
{
    Save(Storyboard.Take(world, float.Parse(Option("shots", "1.5"), CultureInfo.InvariantCulture)), $"{stage.scene}-{stage.id}");
    return 0;
}
using var snapshot = new Snapshot(size[0], size[1]);
foreach (double moment in moments)
{
    while (Time.frame < moment * 60)
    {
        if (isPlayed && stage.id == StageTable.Tutorial) student.Act();
        else if (isPlayed) pilot.Act();
        foreach (var press in presses) press.Play(Time.frame / 60f);
        world.Step();
    }
    if (CameraManager.exists && stage.kind is StageKind.Mission or StageKind.Arcade) Console.WriteLine(FormattableString.Invariant($"after {moment} s, {view.BorderRight:0} down the way:"));
    Save(snapshot.Take(world), FormattableString.Invariant($"{stage.scene}-{moment}"));
}
return 0;
