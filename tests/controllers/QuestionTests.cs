/*
 * Checks that a question of the game reaches the joined controllers and that their answers settle
 * it. The game over countdown or a tutorial gate raises the question, and the tests tell what a
 * controller was sent by the EventCode in the first byte of each message. An answer goes back as
 * DialogReturn with the number of the chosen item. A test subscribes to heard before the message
 * it waits for, and steps the game before it asserts.
 */
namespace Shardwake.Tests;

public class QuestionTests
{
    /// <summary>
    /// The place of an item in the dialog, counted from 0 in the order in which the labels are
    /// heard.
    /// </summary>
    const int Yes = 0, No = 1;

    static void Answer(FakeController controller, int answer) =>
        controller.Say(EventCode.DialogReturn, payload => payload.WriteInt16(answer));

    [Theory]
    [InlineData(Yes)]
    [InlineData(No)]
    public void WhoeverHoldsAControllerDecidesWhetherTheRunGoesOn(int answer)
    {
        using var game = new ControllerGame();
        var player = game.Join(1);
        var labels = new List<string>();
        player.heard += reader =>
        {
            // The code has to be read first, as the string follows it in the same reader. One
            // title and two items make the three labels awaited below.
            if ((EventCode)reader.ReadByte() is EventCode.Dialog or EventCode.DialogItem) labels.Add(reader.ReadString());
        };
        game.play.game.returnStage = 110;
        game.play.game.ContinueGameOverScreen(1);
        game.StepUntil(() => labels.Count == 3, seconds: 20);
        Assert.Equal(["Continue?", "Yes", "No"], labels);
        Answer(player, answer);
        // the result asks the next question
        game.StepUntil(() => answer == Yes ? game.play.game.currentStage == 110 : labels is [.., "Try again", "Main menu"], seconds: 40);
    }

    /// <summary>The count doesn't run out while he is away, and asks him again when he is back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheCountWaitsForALostPilot(bool isOnPurpose)
    {
        using var game = new ControllerGame();
        var pilot = game.Join(1);
        game.play.game.returnStage = 110;
        game.play.game.ContinueGameOverScreen(1);
        game.StepUntil(() => ContinueManager.exists && ContinueManager.instance.isAsking, seconds: 20);
        if (isOnPurpose) pilot.Say(EventCode.Withdraw);
        else game.network.controllers.Remove(pilot);
        // Twenty seconds at 60 frames each. Once he is back the count must run out within 15, so
        // it can only still be asking here because it stood still.
        game.Step(20 * 60);
        Assert.True(ContinueManager.instance.isAsking);
        if (!isOnPurpose) game.network.controllers.Add(pilot);
        pilot.Beat();
        game.Step(30);
        // Subscribed only now, so the dialog of the first asking can't be taken for the one that
        // Ready brings.
        bool isAsked = false;
        pilot.heard += reader => isAsked |= (EventCode)reader.ReadByte() == EventCode.Dialog;
        pilot.Say(EventCode.Ready);
        game.Step(30);
        Assert.True(isAsked);
        game.StepUntil(() => !ContinueManager.instance.isAsking, seconds: 15);
    }

    /// <summary>A page takes the place of a question.</summary>
    [Fact]
    public void WhoeverWithdrawsIsNoLongerAsked()
    {
        using var game = new ControllerGame(StageTable.Tutorial);
        var player = game.Join(1);
        game.Join(2);
        var heard = new List<EventCode>();
        player.heard += reader => heard.Add((EventCode)reader.ReadByte());
        TutorialGates.current!.question.Ask();
        game.Step(20);
        Assert.Contains(EventCode.Dialog, heard);
        player.Say(EventCode.Withdraw);
        game.Step(20);
        Assert.Equal([EventCode.PavoOpen, EventCode.PavoClose], heard.TakeLast(2));
    }

    [Fact]
    public void TheTrainingAsksControllersAsWell()
    {
        using var game = new ControllerGame(StageTable.Tutorial);
        FakeController player = game.Join(1), other = game.Join(2);
        var heard = EventCode.PavoClose;
        // Keeps the later of two codes and passes over the others. It starts as PavoClose, which
        // is neither, so Dialog below must really have been heard.
        other.heard += reader => heard = (EventCode)reader.ReadByte() is var code and (EventCode.Dialog or EventCode.PavoOpen) ? code : heard;
        var question = TutorialGates.current!.question;
        question.Ask();
        game.Step(20);
        Assert.Equal(EventCode.Dialog, heard);
        Answer(player, No);
        game.Step(20);
        // what is answered no longer stands on the others' screens
        Assert.Equal((false, false, EventCode.PavoOpen), (question.answer, question.box.active, heard));
    }
}
