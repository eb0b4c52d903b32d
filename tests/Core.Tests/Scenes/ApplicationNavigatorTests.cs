/*
 * Checks the history that ApplicationNavigator keeps while it opens screens, using the small
 * scenes of StoryGame. Opening a screen loads it over several frames, so the tests call Settle
 * before the next step, or leave it out on purpose to see a step refused. The history count
 * changes as soon as a step is accepted, before the screen has arrived.
 */
using Kestrova.Core.Navigation;

namespace Kestrova.Core.Tests.Scenes;

public sealed class ApplicationNavigatorTests
{
    [Fact]
    public void Going_back_reopens_the_previous_screen_as_it_was()
    {
        // Shop is opened by the host and not by the navigator, so it never enters the history.
        using var game = new StoryGame().Start("Shop");
        var navigator = new ApplicationNavigator();
        Go("Menu", 1);
        Go("Game", 2);

        navigator.GoBack();
        // Menu was the one entry, and going back takes it off at once, while the screen is still
        // changing.
        Assert.Equal(0, navigator.BackStackEntriesCount);
        game.Settle();
        Assert.Equal("Menu:0", game.Open);
        Assert.Equal(1, game["Menu"].Args.Get("level", 0));

        // With an empty history this does nothing, and Menu stays.
        navigator.GoBack();
        game.Settle();
        Assert.Equal("Menu:0", game.Open);

        void Go(string screen, int level)
        {
            navigator.OpenScene(screen, Level(level));
            game.Settle();
        }
    }

    [Fact]
    public void An_open_screen_is_given_new_arguments_and_each_counts_as_a_step()
    {
        using var game = new StoryGame().Start("Shop");
        var navigator = new ApplicationNavigator();
        navigator.OpenScene("Menu", Level(1));
        navigator.OpenScene("Menu", Level(9)); // still loading: nothing happens
        Assert.Equal(0, navigator.BackStackEntriesCount);
        game.Settle();
        game.Journal.Clear();

        // Menu is already open, so it gets the new arguments on the spot without loading, and no
        // Settle is needed. The old arguments become a step, which is why GoBack delivers level 1
        // again.
        navigator.OpenScene("Menu", Level(2));
        Assert.Equal(1, navigator.BackStackEntriesCount);
        navigator.GoBack();
        Assert.Equal(["Menu args 2", "Menu args 1"], game.Journal);
    }

    [Fact]
    public void Steps_that_are_refused_leave_the_history_alone()
    {
        using var game = new StoryGame().Start("Shop");
        var navigator = new ApplicationNavigator();
        navigator.OpenScene("Menu", null);
        game.Settle();
        // Game is accepted and puts Menu into the history. Shop and GoBack arrive while Game is
        // still loading and are refused, so the count stays at 1.
        navigator.OpenScene("Game", null);
        navigator.OpenScene("Shop", null);
        navigator.GoBack();
        Assert.Equal(1, navigator.BackStackEntriesCount);
        game.Settle();
        Assert.Equal("Game:0", game.Open);

        navigator.ClearHistory();
        // Menu was still in the history a moment ago; once cleared, going back leads nowhere.
        navigator.GoBack();
        game.Settle();
        Assert.Equal("Game:0", game.Open);

        navigator.CloseGame();
        Assert.True(game.Host.HasQuit);
    }

    private static Bundle Level(int level) => new(new Dictionary<string, object?> { ["level"] = level });
}
