namespace Shardwake;

/// <summary>The radio: a window with the speaker's face in which lines are typed while they are spoken.</summary>
public sealed class TppMessage : Component
{
    public const int TPP_CHAR_ZIRI = 1;
    public const int TPP_MOOD_ANGRY = 0, TPP_MOOD_NEUTRAL = 1, TPP_MOOD_FRIENDLY = 2;

    public const int TPP_MSG_CONT_BACKTOGAME = 1, TPP_MSG_CONT_OFFER = 2, TPP_MSG_CONT_GAMEOVER = 3;
    public const int TPP_MSG_BLADESHIP_ENTER = 10, TPP_MSG_BLADESHIP_CHASE = 11, TPP_MSG_BLADESHIP_DOWN = 12;
    public const int TPP_MSG_BLADESHIP_EMERGE = 13, TPP_MSG_BLADESHIP_EXIT = 14;
    public const int TPP_MSG_COREPLASMOID_ENTER = 20, TPP_MSG_COREPLASMOID_EXIT = 21;
    public const int TPP_MSG_FINALBOSS_FORM2 = 30, TPP_MSG_FINALBOSS_FORM3 = 31;
    public const int TPP_MSG_PLAYER_SHIPDAMAGED = 40, TPP_MSG_PLAYER_SHIPLOST = 41;

    /// <summary>A window is open; who must not interrupt asks this first.</summary>
    public bool messageWindowActive { get; private set; }

    /// <summary>Queues a line: 1 to 122.</summary>
    public void TriggerMessage(int characterId, int textId, int moodId) { }

    /// <summary>Picks a line for one of the TPP_MSG events.</summary>
    public void TriggerPoolMessage(int type) { }

    /// <summary>A line for the start of a stage, one frame from now.</summary>
    public void TriggerOpenerMessage() { }

    /// <summary>0 for the rating D up to 3 for A.</summary>
    public void ResultComment(int type) { }

    /// <summary>Ends the current line; the ones behind it wait for the next trigger.</summary>
    public void CancelTppMessage() { }

    public void AbortAllTppMessages() { }
}
