/*
 * Checks RequestScene, which, unlike OpenScene, can keep a request until its turn comes. The task
 * it returns ends with the opened controller, or with null when nothing will come. Most tests set
 * transitions of 0.3 seconds and act before these are over, as a quick player would. Ask requests
 * a dialog on the current screen, and Finish runs the host long enough for waiting requests to be
 * served.
 */
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Scenes;

/// <summary>A player who is faster than the motion.</summary>
public sealed class SceneRequestTests
{
    [Fact]
    public void A_dialog_answered_while_it_arrives_closes_with_its_first_answer()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.3f;
        game.Dialog("DialogA", parent: "Menu");
        // Only a third of the way in has passed, so closing has to wait until the dialog has
        // arrived.
        game.Host.Run(0.1f);
        foreach (var answer in (string[])["yes", "no"])
        {
            // The second round comes after closing was asked for, so "no" no longer counts.
            game["DialogA"].SetSceneResult(answer);
            game["DialogA"].CloseScene();
        }

        Finish(game);
        Assert.Equal("Menu:0", game.Open);
        Assert.Equal("Menu result of DialogA: yes", game.Journal[^1]);
    }

    [Fact]
    public void Dialogs_asked_for_at_once_or_while_another_leaves_all_come()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.3f;
        var first = Ask(game, "DialogA");
        // DialogA has not even loaded yet. This request waits behind it and so gets the next
        // level, 148.
        var second = Ask(game, "DialogB");
        Finish(game);
        Assert.Equal("Menu:0 DialogA:138 DialogB:148", game.Open);
        Assert.Equal((game["DialogA"], game["DialogB"]), (first.Result, second.Result));

        game["DialogB"].CloseScene();
        // The old DialogB is still leaving, so the new one waits for it to go. The result is
        // another controller: Closed is complete on the old one and not on the new one.
        var again = Ask(game, "DialogB");
        Finish(game);
        Assert.True(second.Result!.Closed.IsCompleted);
        Assert.Equal((game["DialogB"], false), (again.Result, again.Result!.Closed.IsCompleted));
    }

    [Fact]
    public void A_repeated_tap_opens_nothing_more_but_a_second_message_waits_for_the_first()
    {
        using var game = new StoryGame().Start();
        var first = Ask(game, "DialogA");
        // The same dialog is already on its way, so this request ends with null. Marked as a
        // message, the next one is kept until the first has closed.
        var repeated = Ask(game, "DialogA");
        var message = Ask(game, "DialogA", isMessage: true);
        Finish(game);
        Assert.Null(repeated.Result);
        Assert.False(message.IsCompleted);

        first.Result!.CloseScene();
        Finish(game);
        Assert.NotSame(first.Result, message.Result);
        Assert.Equal("Menu:0 DialogA:138", game.Open);
    }

    [Fact]
    public void Of_several_screens_chosen_while_a_page_arrives_the_last_one_comes()
    {
        using var game = new StoryGame().Start("Shop");
        StoryScene.TransitionSeconds = 0.3f;
        game.Page("PageA", "Shop");
        game.Host.Run(0.1f);
        // OpenScene would refuse a screen while a page arrives, but a request is kept. Only one
        // screen can wait: asking for Game pushes Menu out, and Menu's task ends with null.
        var screen = game.Manager.RequestScene(OpenSceneParams.CreateParams("Menu").Create());
        var other = game.Manager.RequestScene(OpenSceneParams.CreateParams("Game").Create());
        Finish(game);

        Assert.Null(screen.Result);
        Assert.Equal("Game:0", game.Open);
        Assert.NotNull(other.Result);
    }

    [Fact]
    public void Who_asks_is_told_when_nothing_comes()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.3f;
        var broken = game.Manager.RequestScene(OpenSceneParams.CreateDialogParams("Unbuildable").Create());
        game.Dialog("DialogA");
        Finish(game);
        // The arriving page holds up the request below, so its parent DialogA can be closed while
        // DialogB still waits. A dialog whose parent has gone is never opened, and its task ends
        // with null.
        game.Page("PageA", "DialogA");
        var orphan = game.Manager.RequestScene(OpenSceneParams.CreateDialogParams("DialogB").SetParent(game["DialogA"]).Create());
        Assert.False(orphan.IsCompleted);
        game["DialogA"].CloseScene();
        Finish(game);

        Assert.Equal("Menu:0", game.Open);
        Assert.True(broken.IsCompleted && broken.Result is null);
        Assert.True(orphan.IsCompleted && orphan.Result is null);
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_reach_two_dialogs_but_not_the_screen()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.3f;
        game.Dialog("DialogA");
        Finish(game);
        game.Dialog("DialogB");
        Finish(game);
        game.Journal.Clear();

        game.Host.Press(Key.Escape);
        // The back hook only writes a line, so the test closes the dialog as a real scene would.
        // DialogB is still leaving at the next press, which already goes to DialogA.
        game["DialogB"].CloseScene();
        game.Host.Press(Key.Escape);
        game["DialogA"].CloseScene();
        // Both dialogs are now leaving. Take(2) leaves open whether one of them hears this press;
        // what counts is that Menu does not.
        game.Host.Press(Key.Escape);

        Assert.Equal(["DialogB back", "DialogA back"], game.Journal.Where(static line => line is "DialogA back" or "DialogB back" or "Menu back").Take(2));
        Assert.DoesNotContain("Menu back", game.Journal);
    }

    /// <summary>
    /// The parent is the current root screen, so one must be open. These dialogs are its children
    /// and not global ones.
    /// </summary>
    private static Task<SceneController?> Ask(StoryGame game, string dialog, bool isMessage = false) => game.Manager.RequestScene(
        OpenSceneParams.CreateDialogParams(dialog).SetParent(game.Manager.GetRootNode()!.Controller).SetMessage(isMessage).Create());

    /// <summary>
    /// Two seconds cover several transitions of 0.3 seconds in a row. Settle could stop too early,
    /// because it ends at the first moment when no scene in the tree is changing.
    /// </summary>
    private static void Finish(StoryGame game) => game.Host.Run(2);
}
