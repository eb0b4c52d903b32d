/*
 * Works the testers' settings dialog through its buttons, first with a server, where changes show
 * in the player's balance, then without one, where failures show as message boxes. Views finds the
 * active parts of the open dialog, and IsShown and Press build on it, so the dialog must be open
 * before any of them is used.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>What testers change, on a real server and without one.</summary>
public sealed class InternalSettingsTests
{
    [Fact]
    public void Seven_taps_on_the_about_page_lead_to_an_account_that_can_be_filled_emptied_and_deleted()
    {
        using var server = new ServerProcess().Started();
        using var game = new RunningBrindle().UntilHome().UntilServed(static () => Amount(CurrencyId.Chips) > 0);
        BrindleNavigator.Instance.OpenAboutDialog();
        game.UntilOpen(AboutDialogScene.Endpoint).Host.Run(0.3f);
        var tile = game.Scene<AboutDialogScene>().Object.GetInChildren<DiceView>().Single();
        // Six taps must not be enough. The loop stops short of the seventh so that the page can be
        // checked in between.
        for (var tap = 1; tap <= 6; tap++)
            game.Host.Tap(tile).Run(0.3f);
        Assert.Equal(AboutDialogScene.Endpoint, game.Top);

        game.Host.Tap(tile);
        // The dialog opens before its switches are there, so this waits for one of them as well.
        game.UntilOpen(InternalSettingsDialogScene.Endpoint).UntilServed(() => IsShown(game, "Fast game"));
        var tickets = Amount(CurrencyId.Tickets);
        Press(game, "Draw a ticket");
        game.UntilServed(() => Amount(CurrencyId.Tickets) == tickets + 1);
        Press(game, "Spend everything");
        game.UntilServed(static () => Amount(CurrencyId.Tickets) + Amount(CurrencyId.Chips) == 0);
        Assert.Empty(game.Faults);

        // Comes last, since the game quits with it. The faults are checked before, while it still
        // runs.
        Press(game, "Delete account and quit");
        game.UntilServed(() => game.Host.HasQuit);
    }

    [Fact]
    public void Without_a_server_the_switches_work_and_no_account_counts_as_deleted()
    {
        using var game = new RunningBrindle().UntilHome();
        Open();
        // Opening the dialog tries to load the mini-games, which fails without a server. The
        // message lies on top and has to go before anything can be pressed.
        Assert.Equal(["load mini-games failed!"], Dismiss());

        Press(game, "Fast game");
        Press(game, "Sign in as somebody new");
        Press(game, "Sandbox Cloud");
        Press(game, "Switch all off");
        // The names come in the order of the views on the screen and not in that of the presses.
        Assert.Equal(["Fast game", "Sandbox Cloud", "Sign in as somebody new"], Chosen());

        Press(game, "Delete account and quit");
        Assert.Single(Dismiss());
        // The account could not be deleted, so the game must go on and not quit as it does after a
        // success.
        Assert.False(game.Host.HasQuit);

        game.Host.Press(Key.Escape);
        game.UntilHome();
        Open();
        // The new dialog fails to load again, so its message is put away before the switches are
        // compared. They must have outlived the first dialog.
        Dismiss();
        Assert.Equal(["Fast game", "Sandbox Cloud", "Sign in as somebody new"], Chosen());

        void Open() => BrindleNavigator.Instance.OpenInternalSettingsDialog();

        // Reads the text before Escape takes the box away, then waits until the settings show
        // again, so that the next Press finds its button. If no message comes, the wait for the
        // box fails the test.
        List<string> Dismiss()
        {
            game.UntilOpen(MessageBoxDialogScene.Endpoint).Host.Run(0.3f);
            List<string> message = [game.Scene<MessageBoxDialogScene>().Message.Target!.Text];
            game.Host.Press(Key.Escape);
            game.UntilOpen(InternalSettingsDialogScene.Endpoint).Host.Until(() => IsShown(game, "Fast game"));
            return message;
        }

        IEnumerable<string> Chosen() => Views<SelectableButtonView>(game).Where(static view => view.IsSelected).Select(static view => view.TitleText!.Target!.Text).Except(["Log ads"]); // which debug builds do by themselves
    }

    private static long Amount(CurrencyId currency) => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(currency);

    private static bool IsShown(RunningBrindle game, string text) => Views<TextLabel>(game).Any(label => label.Text == text);

    private static void Press(RunningBrindle game, string text)
    {
        // First throws when no active button bears the text, so a missing button ends the test
        // here.
        var button = Views<AbstractButton>(game).First(button => button.Object.GetInChildren<TextLabel>().Any(label => label.Text == text));
        // Calls the listener directly instead of tapping a place on the screen, so it doesn't
        // matter where the button lies. The step after it lets the game act on the press.
        button.OnClickListener!(button);
        game.Host.Step();
    }

    /// <summary>
    /// Evaluated only when it is gone through, so each new call sees the views as they are at that
    /// moment.
    /// </summary>
    private static IEnumerable<T> Views<T>(RunningBrindle game) where T : Component =>
        game.Scene<InternalSettingsDialogScene>().Object.GetInChildren<T>().Where(static view => view.Object.IsActiveInHierarchy);
}
