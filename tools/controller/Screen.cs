/*
 * Keeps what the game's events say and prints it as text. The constructor hooks Hear to the
 * controller, Hear sorts each event into the fields, and ToString reads them whenever the terminal
 * is drawn. Dialogs go through Ask, which fills the question and its items; Answer sends the
 * chosen item's id back and empties both. Opening a page fetches its file for the names under
 * which later texts are shown.
 */
using System.Text;

namespace Shardwake;

/// <summary>What a controller shows of what the game has told it, in two lines.</summary>
public sealed class Screen
{
    const int ButtonCount = 4, RingCount = 8;

    /// <summary>
    /// Chosen by the two low bits of a byte from the game, so the order matters; the last set
    /// offers no answer.
    /// </summary>
    static readonly string[][] answers = [["Yes", "No"], ["OK"], ["Cancel", "OK"], []];

    readonly FakeController controller;
    readonly Vector4[] lights = new Vector4[ButtonCount + RingCount];
    readonly Dictionary<uint, string> namesOnPage = [];
    readonly List<(int id, string label)> items = [];

    string page = "", question = "";

    /// <summary>What was heard last. The names in it may still be on their way.</summary>
    Func<string> news = () => "";

    ConsoleState state;
    int? slot;

    public Screen(FakeController controller)
    {
        this.controller = controller;
        controller.heard += Hear;
    }

    /// <summary>Chooses an item of the open dialog, counted from 1.</summary>
    public void Answer(int number)
    {
        // Also covers the time without a dialog, when there are no items. Numbers start at 1, as
        // the keys give them.
        if (number > items.Count) return;
        int id = items[number - 1].id;
        controller.Say(EventCode.DialogReturn, payload => payload.WriteInt16(id));
        Ask("", []);
    }

    public override string ToString()
    {
        string where = controller.channel == null ? "looks for a game" : $"host {controller.hostId}  slot {slot?.ToString() ?? "?"}  {state}";
        var lines = new StringBuilder($"{controller.consoleName} {where}  page {page}  {news()}\nbuttons ");
        for (int i = 0; i < lights.Length; i++)
        {
            if (i == ButtonCount) lines.Append("  ring ");
            var color = lights[i] * 255;
            lines.Append(color == default ? "○" : $"\e[38;2;{(int)color.X};{(int)color.Y};{(int)color.Z}m●\e[0m");
        }
        if (question.Length > 0) lines.Append($"  ? {question}");
        for (int i = 0; i < items.Count; i++) lines.Append($"  {i + 1} {items[i].label}");
        return lines.ToString();
    }

    void Hear(Reader reader)
    {
        switch ((EventCode)reader.ReadByte())
        {
            case EventCode.StateOfConsole: state = (ConsoleState)reader.ReadByte(); break;
            case EventCode.PlayerOrder: slot = reader.ReadByte(); break;
            case EventCode.Vibrate:
                var style = (VibrateStyle)reader.ReadByte();
                news = () => $"shakes: {style}";
                break;
            case EventCode.PavoOpen or EventCode.PavoOpenPopulate: OpenPage(reader.ReadString()); break;
            case EventCode.PavoClose: (page, news) = ("", () => ""); break;
            case EventCode.PavoSetText:
                var (id, text) = (reader.ReadUint32(), reader.ReadString());
                // Looked up at each drawing, not now: until the page has arrived the id shows as
                // eight hex digits, afterwards as its name.
                news = () => $"{namesOnPage.GetValueOrDefault(id, id.ToString("X8"))} = {text}";
                break;
            case EventCode.Dialog: Ask(reader.ReadString(), []); break;
            case EventCode.DialogItem:
                string label = reader.ReadString();
                items.Add((reader.ReadInt16(), label));
                break;
            case EventCode.DialogSimple: Ask(reader.ReadString(), answers[reader.ReadByte() & 3]); break;
            case EventCode.SetControllerLEDs:
                // An entry takes four bytes, the colour and then the number of a light, which
                // becomes a mask: 5 gives 32, the second light of the ring.
                while (reader.bytesLeft >= 4)
                {
                    var color = reader.ReadColorRGB();
                    Light(1 << reader.ReadByte(), color);
                }
                break;
            // The guard itself takes the effect byte off the reader, so the mask comes next. A
            // crawl matches no case and changes nothing.
            case EventCode.ControllerButtonLEDs when reader.ReadByte() != (byte)LedEffect.RingCrawl:
                Light(reader.ReadByte(), reader.ReadColorRGB());
                break;
            case EventCode.ControllerRingLEDs when reader.ReadByte() != (byte)LedEffect.RingCrawl:
                // The ring follows the four buttons in the array, so its mask moves up: 1 becomes
                // 16.
                Light(reader.ReadUint16() << ButtonCount, reader.ReadColorRGB());
                break;
        }
    }

    void Light(int chosen, Vector4 color)
    {
        // W is cleared so that black equals the default and is drawn as an unlit light.
        for (int i = 0; i < lights.Length; i++)
            if ((chosen >> i & 1) != 0) lights[i] = color with { W = 0 };
    }

    void Ask(string question, string[] answers)
    {
        this.question = question;
        items.Clear();
        // Ids count from 1: with Cancel and OK on offer, OK returns 2.
        for (int i = 0; i < answers.Length; i++) items.Add((i + 1, answers[i]));
    }

    /// <summary>It takes the place of a question. Fetches the page, too: the names in it tell which of its texts the game sets.</summary>
    void OpenPage(string name)
    {
        page = name;
        Ask("", []);
        // Texts are set by hash, so each word of the file is kept under its own; null content
        // counts as an empty page. The receiver is there by now, as it is made together with the
        // channel that events come through.
        controller.files!.RequestBlob(Names.HashLC(name), content =>
        {
            foreach (string word in Encoding.UTF8.GetString(content ?? []).Split(' ', '"', '\'', '<', '>', '=', '#', '\n'))
                namesOnPage[Names.HashLC(word)] = word;
        });
    }
}
