/*
 * Checks the rules by which SceneManager stacks, replaces and refuses screens, pages and dialogs.
 * Each test starts a StoryGame, asks for scenes through its helpers, lets frames pass, and
 * compares the tree of open scenes or the journal of hooks. The helpers return whether a request
 * was accepted, which says nothing yet about whether the scene will open. TransitionSeconds is 0
 * unless a test sets it, so tests that act in the middle of a change set it first and then run the
 * host for only part of that time.
 */
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Scenes;

public sealed class SceneManagerTests
{
    [Fact]
    public void A_dialog_lives_its_hooks_in_order_and_hands_its_result_to_its_parent()
    {
        using var game = new StoryGame().Start();

        Assert.True(game.Dialog("DialogA", parent: "Menu"));
        game.Settle();
        // The parent hears of its new child before the dialog is even created. "entered" comes
        // last, after the way in is over.
        Assert.Equal(
            ["Menu children DialogA", "DialogA create", "DialogA enable", "DialogA in from Menu", "DialogA start", "DialogA entered"],
            game.Journal);

        game.Journal.Clear();
        // The result has to be set before closing, as the parent receives it once the dialog is
        // destroyed.
        game["DialogA"].SetSceneResult("yes");
        game["DialogA"].CloseScene();
        game.Settle();
        // The lines are trimmed because "Menu children " ends in a space when no child is left.
        Assert.Equal(
            ["DialogA exit", "DialogA out to", "DialogA disable", "DialogA destroy", "Menu children", "Menu result of DialogA: yes"],
            game.Journal.Select(static line => line.TrimEnd()));
        Assert.True(game.Dialog("DialogA", parent: "Menu"), "a closed dialog can open again");
    }

    [Fact]
    public void Scenes_are_stacked_by_their_kind()
    {
        using var game = new StoryGame().Start();
        // This is the level that the next dialog will get. Each further dialog lies 10 higher, so
        // DialogA gets 138 and DialogB 148.
        Assert.Equal(138, game.Manager.GetDialogSceneLevel());
        game.Page("PageA", "Menu");
        // A page lies 10 below its parent: PageA at -10 under Menu, PageB at -20 under PageA.
        // Settle comes before each request, because a page that is still loading would block the
        // next one.
        game.Settle().Page("PageB", "PageA");
        game.Settle().Dialog("DialogA");
        game.Settle().Dialog("DialogB", parent: "PageB");
        game.Settle();

        Assert.Equal("Menu:0 PageA:-10 PageB:-20 DialogA:138 DialogB:148", game.Open);
        Assert.Equal(148, game["DialogB"].SceneRenderer!.SortOrder);
    }

    [Fact]
    public void A_new_page_replaces_the_old_one_and_its_dialogs_but_keeps_the_screens_own()
    {
        using var game = new StoryGame().Start();
        game.Page("PageA", "Menu");
        game.Settle().Dialog("DialogA", parent: "PageA");
        game.Settle().Dialog("DialogB", parent: "Menu");
        // PageB has the same parent as PageA and so takes its place and its level, -10. DialogA
        // belongs to PageA and goes with it, while DialogB belongs to Menu and keeps level 148.
        game.Settle().Page("PageB", "Menu");
        game.Settle();

        Assert.Equal("Menu:0 DialogB:148 PageB:-10", game.Open);
    }

    [Fact]
    public void A_new_screen_replaces_all_but_global_dialogs_and_the_back_key_goes_to_the_topmost()
    {
        using var game = new StoryGame().Start();
        // Without a parent this dialog is global, so it outlives the change from Menu to Game.
        game.Dialog("DialogA");
        game.Settle().Page("PageA", "Menu");
        game.Settle().Screen("Game");
        game.Settle();
        Assert.Equal("DialogA:138 Game:0", game.Open);

        // The key reaches one scene only. The hook merely writes a line, so the test has to close
        // the dialog itself before Game can get the key.
        Press();
        Assert.Equal(["DialogA back"], game.Journal);

        game["DialogA"].CloseScene();
        game.Settle();
        Press();
        Assert.Equal(["Game back"], game.Journal);

        void Press()
        {
            // Clearing first leaves nothing in the journal but what this press causes.
            game.Journal.Clear();
            game.Host.Press(Key.Escape);
        }
    }

    [Fact]
    public void While_a_page_arrives_only_dialogs_may_come()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 1;
        Assert.True(game.Page("PageA", "Menu"));
        Assert.False(game.Page("PageA", "Menu"), "twice the same");
        Assert.False(game.Dialog("DialogA", parent: "Menu"), "the page is still loading");

        // Half of the one second has passed: PageA is loaded but still on its way in. Dialogs are
        // accepted from now on, other pages and screens are not.
        game.Host.Run(0.5f);
        Assert.False(game.Page("PageB", "Menu"));
        Assert.False(game.Screen("Game"));
        Assert.True(game.Dialog("DialogA", parent: "Menu"));
        Assert.True(game.Dialog("DialogB"));
        // Closing a page that is still arriving is ignored, so PageA is there in the end.
        game.Manager.CloseScene(game["PageA"]);
        game.Settle();
        Assert.Equal("Menu:0 PageA:-10 DialogA:138 DialogB:148", game.Open);

        // The screen at the root cannot be closed this way; only another screen replaces it.
        game["Menu"].CloseScene();
        game.Settle();
        Assert.Contains("Menu:0", game.Open, StringComparison.Ordinal);
    }

    [Fact]
    public void Taps_in_the_middle_of_a_change_of_screens_change_nothing()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.3f;
        Assert.True(game.Screen("Game"));
        // No frame has run since Game was accepted, so Menu is still leaving. Shop, a page on Menu
        // and the back key are all turned away, and Game arrives as if nothing had happened.
        Assert.False(game.Screen("Shop"));
        Assert.False(game.Page("PageA", "Menu"), "its parent is leaving");
        game.Host.Press(Key.Escape).Press(Key.Escape);
        game.Settle();

        Assert.Equal("Game:0", game.Open);
        Assert.DoesNotContain("Menu back", game.Journal);
        Assert.Equal("Game entered", game.Journal[^1]);
    }

    [Fact]
    public void A_screen_that_hands_on_to_the_next_while_it_arrives_leaves_only_that_one()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.5f;
        game.Screen("Game");
        // By now Game has begun its way in, as the journal shows, but its half second is not over.
        // At this point a new screen is accepted, unlike while the old screen is still leaving.
        game.Host.Run(0.7f);
        Assert.Contains("Game in from Menu", game.Journal);
        Assert.True(game.Screen("Shop"));
        game.Settle();

        Assert.Equal("Shop:0", game.Open);
        Assert.DoesNotContain("Game entered", game.Journal);
        // The loader's list is checked too, since a scene could be gone from the tree and still be
        // loaded.
        Assert.Equal(["Shop"], SceneLoader.Loaded.Select(static scene => scene.Name));
    }

    /// <summary>
    /// There are four ways to fail: the builder throws, the scene has no controller, the name was
    /// never registered, or the create hook throws.
    /// </summary>
    [Theory]
    [InlineData("Unbuildable", "")]
    [InlineData("Empty", "")]
    [InlineData("Nowhere", "")]
    [InlineData("Game", "Game create")]
    public void A_scene_that_cannot_open_leaves_the_player_where_he_was(string endpoint, string fault)
    {
        using var game = new StoryGame().Start("Shop");
        // Menu is opened with arguments so that the test can see whether they survive the failed
        // change of screens.
        game.Screen("Menu", new Bundle(new Dictionary<string, object?> { ["level"] = 7 }));
        game.Settle();
        StoryScene.Faults.Add(fault);

        // True means only that the request was accepted. The failure comes later, while loading,
        // and must leave no trace in the tree.
        Assert.True(game.Dialog(endpoint, parent: "Menu"));
        game.Settle();
        Assert.Equal("Menu:0", game.Open);

        Assert.True(game.Screen(endpoint));
        game.Settle();
        Assert.Equal("Menu:0", game.Open);
        Assert.True(game["Menu"].SceneRenderer!.Enabled);
        Assert.Equal(7, game["Menu"].Args.Get("level", 0));

        // The manager must not be stuck in the failed change, so a sound screen still opens.
        Assert.True(game.Screen("Shop"));
        game.Settle();
        Assert.Equal("Shop:0", game.Open);
    }

    /// <summary>
    /// Unlike a fault in "create", one in these hooks does not cancel the change: Game still opens
    /// and can still take a dialog.
    /// </summary>
    [Theory]
    [InlineData("Game in from Menu")]
    [InlineData("Game start")]
    [InlineData("Game entered")]
    [InlineData("Menu exit")]
    [InlineData("Menu out to Game")]
    [InlineData("Menu destroy")]
    public void A_fault_on_the_way_in_or_out_does_not_stop_the_player(string fault)
    {
        using var game = new StoryGame().Start();
        StoryScene.Faults.Add(fault);
        game.Screen("Game");
        game.Settle();
        Assert.Equal("Game:0", game.Open);
        Assert.True(game.Dialog("DialogA", parent: "Game"));
        game.Settle();
        Assert.Equal("Game:0 DialogA:138", game.Open);
    }

    [Fact]
    public void Below_a_full_screen_dialog_nothing_is_drawn_until_it_leaves()
    {
        using var game = new StoryGame().Start();
        game.Page("PageA", "Menu");
        game.Settle().Dialog("DialogA", fullscreen: true);
        game.Settle();
        Assert.False(game["Menu"].SceneRenderer!.Enabled || game["PageA"].SceneRenderer!.Enabled);
        Assert.True(game["DialogA"].SceneRenderer!.Enabled);

        game["DialogA"].CloseScene();
        // No frame runs between closing and this check: what lies below must be drawn again as
        // soon as the dialog begins to leave.
        Assert.True(game["Menu"].SceneRenderer!.Enabled && game["PageA"].SceneRenderer!.Enabled);
    }

    [Fact]
    public void A_question_over_a_full_screen_dialog_that_still_arrives_is_seen()
    {
        using var game = new StoryGame().Start();
        StoryScene.TransitionSeconds = 0.5f;
        game.Dialog("DialogA", fullscreen: true);
        // DialogA needs 0.5 seconds and is still arriving when DialogB is asked for. Finishing
        // that arrival must hide Menu but not the newer dialog above.
        game.Host.Run(0.2f);
        game.Dialog("DialogB", parent: "DialogA");
        game.Settle();

        Assert.True(game["DialogB"].SceneRenderer!.Enabled && !game["Menu"].SceneRenderer!.Enabled);
    }

    [Fact]
    public void A_parent_that_is_gone_counts_as_none()
    {
        using var game = new StoryGame().Start();
        // The controller is kept beyond its scene's life. SetParent then treats it as no parent,
        // so the dialog becomes global.
        var menu = game["Menu"];
        game.Screen("Game");
        game.Settle();

        var dialog = OpenSceneParams.CreateDialogParams<DialogA>().SetParent(menu).Create();
        Assert.True(dialog.IsGlobalDialog);
        game.Manager.OpenScene(dialog);
        game.Settle();
        Assert.Null(game["DialogA"].Node.ParentNode);
    }

    [Fact]
    public void Waiting_for_a_scene_ends_when_it_is_gone()
    {
        using var game = new StoryGame().Start();
        game.Dialog("DialogA");
        game.Settle();
        // Nothing called Game is open, so there is nothing to wait for and the task is finished at
        // once.
        Assert.True(game.Manager.WaitForNode(static node => node.Endpoint == "Game").IsCompleted);
        var gone = game.Manager.WaitForNode(static node => node.Endpoint == "DialogA");
        game.Host.Run(0.2f);
        Assert.False(gone.IsCompleted);
        game["DialogA"].CloseScene();
        game.Host.Until(() => gone.IsCompleted, 1);
    }

    [Fact]
    public void A_controller_must_name_its_scene()
    {
        // The attribute sits on the derived scenes only, so StoryScene itself gives no name to
        // open.
        var error = Assert.Throws<InvalidOperationException>(static () => OpenSceneParams.CreateParams<StoryScene>());
        Assert.Equal($"Type [{typeof(StoryScene).FullName}] has no SceneAttributes", error.Message);
    }
}
