/*
 * Runs fake controllers from one terminal. Each round hands the waiting keys to the chosen phone,
 * ends taps and strokes, updates the phones and redraws their lines if they changed. The sleep of
 * 16 ms holds that to about 60 rounds a second.
 */
using System.Globalization;
using System.Net;
using Shardwake;

// [ADDRESS] [--phones 3] [--loss 10] [--hardware]
var game = args.Length > 0 && IPAddress.TryParse(args[0], out var address) ? address : IPAddress.Loopback;
float loss = Number("--loss", 0) / 100f;
bool isHardware = args.Contains("--hardware");
Phone[] phones = [.. Enumerable.Range(0, Number("--phones", 1)).Select(i => new Phone(game, i, loss, isHardware))];

var keys = new Keys();
string shown = "";
int chosen = 0;
Console.WriteLine(Keys.Help);
while (true)
{
    // KeyAvailable throws when input is redirected, so that is asked first.
    while (!Console.IsInputRedirected && Console.KeyAvailable)
    {
        var key = Console.ReadKey(intercept: true);
        if (key.Key == ConsoleKey.Escape) return;
        if (key.Key == ConsoleKey.Tab) chosen = (chosen + 1) % phones.Length;
        else keys.Press(key, phones[chosen]);
    }
    keys.Update(LinkClock.now);
    foreach (var phone in phones) phone.Update();
    Show();
    Thread.Sleep(16);
}

// A name that is missing, or stands last without a value, gives the default; a value that is no
// whole number throws.
int Number(string name, int otherwise) =>
    Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? int.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;

// writes over what it wrote before, if that has changed
void Show()
{
    string lines = string.Join('\n', phones.Select((phone, i) =>
        (i == chosen && phones.Length > 1 ? "> " : "") + phone.screen + (phone.isDead ? "  silent" : "")));
    if (lines == shown) return;
    // WriteLine added a break after the last line, hence the 1: two phones of two lines have 3
    // breaks between them, so the cursor goes up 4 lines before erasing.
    if (shown.Length > 0 && !Console.IsOutputRedirected) Console.Write($"\e[{shown.Count(letter => letter == '\n') + 1}A\e[J");
    Console.WriteLine(lines);
    shown = lines;
}
