using System.Collections;

namespace Shardwake;

/// <summary>The radio: a window with the speaker's face in which lines are typed while they are spoken.</summary>
public sealed class TppMessage : QueuedWindow<(int character, int text, int mood)>
{
    public const int TPP_CHAR_ZIRI = 1;
    public const int TPP_MOOD_ANGRY = 0, TPP_MOOD_NEUTRAL = 1, TPP_MOOD_FRIENDLY = 2;

    public const int TPP_MSG_CONT_BACKTOGAME = 1, TPP_MSG_CONT_OFFER = 2, TPP_MSG_CONT_GAMEOVER = 3;
    public const int TPP_MSG_BLADESHIP_ENTER = 10, TPP_MSG_BLADESHIP_CHASE = 11, TPP_MSG_BLADESHIP_DOWN = 12;
    public const int TPP_MSG_BLADESHIP_EMERGE = 13, TPP_MSG_BLADESHIP_EXIT = 14;
    public const int TPP_MSG_COREPLASMOID_ENTER = 20, TPP_MSG_COREPLASMOID_EXIT = 21;
    public const int TPP_MSG_FINALBOSS_FORM2 = 30, TPP_MSG_FINALBOSS_FORM3 = 31;
    public const int TPP_MSG_PLAYER_SHIPDAMAGED = 40, TPP_MSG_PLAYER_SHIPLOST = 41;

    /// <summary>Ticks that a line stays at least, and how long it holds when all has been said.</summary>
    const float ShortestLine = 50, Hold = 3;

    [Needed] public UIText speaker = null!, line = null!;
    [Needed] public AudioSource audioSource = null!;
    [Needed] public ZiriAnim portrait = null!;

    /// <summary>Makes a voice of a line, in a speech language. Without one a line is only read.</summary>
    public Func<string, int, Clip?> speak = (_, _) => null;

    /// <summary>The mood of a line that is sent as neutral, where it has one of its own.</summary>
    public IReadOnlyDictionary<int, int> moods = new Dictionary<int, int>();

    /// <summary>Of those that are drawn: what she has said, the latest last.</summary>
    readonly List<int> drawn = [];
    float shown, hold, ticksToRead;

    /// <summary>A window is open; who must not interrupt asks this first.</summary>
    public bool messageWindowActive => isOpen;

    /// <summary>The line that is being said; 0 in silence.</summary>
    public int saying => isOpen ? current.text : 0;

    /// <summary>Ziri says some of her lines, one after the other. <see cref="Ziri"/> has them by name, <see cref="moods"/> her face.</summary>
    public void Say(params ReadOnlySpan<int> lines)
    {
        foreach (int line in lines) TriggerMessage(TPP_CHAR_ZIRI, line, TPP_MOOD_NEUTRAL);
    }

    /// <summary>One of the TPP_MSG events, where the mission's story is told, and only to who still has a ship.</summary>
    public void TellStory(int type)
    {
        if (game is { gameMode: Modes.Mission, cutscenesEnabled: true, playerLives: > 0 }) TriggerPoolMessage(type);
    }

    /// <summary>A part of the story: who has heard it to its end doesn't hear it at the next try.</summary>
    void Tell(params ReadOnlySpan<int> lines)
    {
        if (!game.linesHeard.Contains(lines[^1])) SayAtOnce(lines);
    }

    /// <summary>No joke holds them up.</summary>
    void SayAtOnce(params ReadOnlySpan<int> lines)
    {
        if (drawn.Contains(saying)) AbortAllTppMessages();
        Say(lines);
    }

    /// <summary>Who speaks behind a cover that closes would be cut off.</summary>
    public void TriggerMessage(int characterId, int textId, int moodId)
    {
        if (game is { DEV_FootageRecordMode: false, sceneLoaderAsync.loadingInProgress: false } && game.currentStage != StageTable.MainMenu)
            Enqueue((characterId, textId, moodId));
    }

    /// <summary>Sends the line of one of the TPP_MSG events, or one of several.</summary>
    public void TriggerPoolMessage(int type)
    {
        switch (type)
        {
            case TPP_MSG_CONT_BACKTOGAME: OneOf(Ziri.BackToGame); break;
            case TPP_MSG_CONT_OFFER: OneOf(Ziri.ContinueOffer); break;
            case TPP_MSG_CONT_GAMEOVER: OneOf(Ziri.GameOver); break;
            case TPP_MSG_BLADESHIP_ENTER: Tell(Ziri.UnknownContact); break;
            case TPP_MSG_BLADESHIP_CHASE: Tell(Ziri.ItHuntsYou); break;
            case TPP_MSG_BLADESHIP_DOWN: SayAtOnce(Ziri.AboveYou); break;
            case TPP_MSG_BLADESHIP_EMERGE: Tell(Ziri.OutOfTheLava); break;
            case TPP_MSG_BLADESHIP_EXIT: Tell(Ziri.ItLeaves); break;
            case TPP_MSG_COREPLASMOID_ENTER: Tell(Ziri.TheLightHasAPulse); break;
            case TPP_MSG_COREPLASMOID_EXIT: Tell(Ziri.TheLightWasAfraid); break;
            case TPP_MSG_FINALBOSS_FORM2: Tell(Ziri.TheCoreCallsTheShards); break;
            case TPP_MSG_FINALBOSS_FORM3: Tell(Ziri.TheShardsSayNo, Ziri.TheShardsAreAWeave); break;
            case TPP_MSG_PLAYER_SHIPDAMAGED: OneOf(Ziri.ShipDamaged); break;
            case TPP_MSG_PLAYER_SHIPLOST: OneOf(Ziri.ShipLost); break;
        }
    }

    /// <summary>A line for the start of a stage, one frame from now. She doesn't joke before a boss of the mission, nor in its last place.</summary>
    public void TriggerOpenerMessage() => StartRoutine(Open());

    IEnumerator Open()
    {
        yield return null;
        int? flight = StageTable.MissionNumber(game.currentStage);
        if (flight is 3 or 4 or 5) OneOf(Ziri.QuietOpeners);
        else if (flight is 1 or 2 || game.gameMode != Modes.Mission) OneOf(Ziri.Openers);
    }

    /// <summary>0 for the rating D up to 3 for A.</summary>
    public void ResultComment(int type)
    {
        if (game.cutscenesEnabled && type is >= 0 and <= 3) Say(Ziri.Ratings[type]);
    }

    /// <summary>Ends the current line; the ones behind it wait for the next trigger.</summary>
    public void CancelTppMessage()
    {
        audioSource.Stop();
        Cancel();
    }

    public void AbortAllTppMessages()
    {
        Forget();
        CancelTppMessage();
    }

    /// <summary>Once in a hundred times she has nothing to say. No line comes again before the others of its kind.</summary>
    void OneOf(int[] lines)
    {
        int draw = Rng.Range(0, 100);
        if (draw == 0) return;
        if (lines.All(drawn.Contains))
        {
            int last = drawn.Last(lines.Contains);
            drawn.RemoveAll(line => line != last && lines.Contains(line));
        }
        int[] left = [.. lines.Except(drawn)];
        drawn.Add(left[(draw - 1) * left.Length / 99]);
        Say(drawn[^1]);
    }

    protected override void Opened() => speaker.text = line.text = "";

    protected override void Show((int character, int text, int mood) entry)
    {
        var texts = LocalizationManager.instance;
        speaker.text = texts.GetLocalizedValue(entry.character.ToString(), LocalizationManager.Names);
        line.text = texts.GetLocalizedValue(entry.text.ToString(), LocalizationManager.Tpp);
        line.visibleLetters = 0;
        shown = hold = 0;
        ticksToRead = MathF.Max(ShortestLine, texts.SecondsToRead(line.text) * Lib.vadTimeFac);
        portrait.mood = entry.mood == TPP_MOOD_NEUTRAL ? moods.GetValueOrDefault(entry.text, TPP_MOOD_NEUTRAL) : entry.mood;
        audioSource.clip = speak(texts.SpokenLine(entry.text), game.langSpeech);
        audioSource.Play();
    }

    protected override bool IsThrough(float ticks)
    {
        portrait.isTyping = line.visibleLetters < line.text.Length;
        if (ticks > 0 && portrait.isTyping) line.visibleLetters++;
        shown += ticks;
        if (shown >= ticksToRead && !audioSource.isPlaying && !portrait.isTyping) hold += ticks;
        if (hold < Hold) return false;
        game.linesHeard.Add(current.text);
        return true;
    }
}
