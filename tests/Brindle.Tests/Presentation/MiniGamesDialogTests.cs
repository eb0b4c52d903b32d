/*
 * Covers the dialog that offers the small games. The first test collects free chips in a running
 * game with a server and moves the clock ahead to see the card come back. The other two drive a
 * MiniGamesDialogPresenter with a spied model and view, let the model fail or answer late, and
 * compare the calls the view received. They still start a game, because its frames are what
 * carries on the work after an awaited answer.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IMiniGamesDialogContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The small games on offer.</summary>
public sealed class MiniGamesDialogTests
{
    [Fact]
    public void Free_chips_are_paid_once_and_the_card_waits_until_the_next_are_due()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle().UntilHome().UntilServed(static () => Chips > 0);
        var chips = Chips;
        BrindleNavigator.Instance.OpenMiniGamesDialog(game.Scene<MainMenuScene>());
        game.UntilOpen(MiniGamesDialogScene.Endpoint);
        var card = game.Scene<MiniGamesDialogScene>().Object.GetInChildren<MiniGameShopCardView>().First();
        game.UntilServed(() => card.Object.IsActiveInHierarchy).Host.Run(0.5f);

        // The second tap comes before the card is known to be disabled, and must not bring another
        // 150 chips.
        game.Host.Tap(card).Tap(card);
        game.UntilServed(() => !card.IsInteractable).Host.Run(1.5f);
        Assert.Equal(chips + 150, Chips);
        Assert.False(Shows("Get"));
        // The other two cards stay usable, so waiting concerns the card for free chips alone.
        Assert.Equal(2, game.Scene<MiniGamesDialogScene>().Object.GetInChildren<MiniGameShopCardView>().Count(static card => card.IsInteractable));

        // The clock is shared by everything in the process. It is put back in the finally block,
        // or a failed check would leave later tests four hours ahead.
        var now = WallClock.Source;
        try
        {
            WallClock.Source = new LaterClock(TimeSpan.FromHours(4));
            // Run after the clock has changed, so that the card can notice that the next chips are
            // due.
            game.Host.Run(1.5f);
            Assert.True(card.IsInteractable);
            Assert.True(Shows("Get"));
        }
        finally
        {
            WallClock.Source = now;
        }

        Assert.Empty(game.Faults);

        bool Shows(string text) => card.Object.GetInChildren<TextLabel>().Any(label => label.Object.IsActiveInHierarchy && label.Text == text);
    }

    [Theory]
    [InlineData(OperationResult.ServerError, 1)]
    [InlineData(OperationResult.Error, 0)]
    public void Only_a_server_that_fails_is_worth_a_message(OperationResult result, int messages)
    {
        using var game = new RunningBrindle().UntilHome();
        // Stays open until the test sets a result, so the second click surely falls into the time
        // when the first is still waiting.
        var answer = new TaskCompletionSource<MiniGamePlayResult>();
        var model = Spy<IMiniGamesModel>.Create();
        // Play gets the open task, and what else is asked for gets an empty list of games.
        model.Answer = (method, _) => method.Name == nameof(IMiniGamesModel.Play) ? answer.Task : new BehaviorProperty<List<MiniGame>>([]);
        var view = Spy<IMiniGamesDialogView>.Create();
        var presenter = new MiniGamesDialogPresenter(model.Object);
        presenter.AttachView(view.Object);

        presenter.OnFreeChipsCardClick();
        presenter.OnFreeChipsCardClick();
        Assert.True(view.Last<bool>(nameof(IMiniGamesDialogView.SetFetchingFreeChips)));
        // ServerError must bring one message and Error none; in both cases the card has to stop
        // showing that it is fetching.
        answer.SetResult(new(result, CurrencyId.None, 0));
        game.Host.Run(0.1f);

        Assert.Equal(1, model.Count(nameof(IMiniGamesModel.Play)));
        Assert.Equal(messages, view.Count(nameof(IMiniGamesDialogView.ShowGetFreeChipsError)));
        Assert.False(view.Last<bool>(nameof(IMiniGamesDialogView.SetFetchingFreeChips)));
        Assert.Null(view.Last<MiniGameViewModel>(nameof(IMiniGamesDialogView.SetJackpotGameState)));
    }

    [Fact]
    public void What_could_not_be_loaded_is_tried_again_and_what_is_shown_stays()
    {
        using var game = new RunningBrindle().UntilHome();
        var games = new BehaviorProperty<List<MiniGame>>([]);
        // The spied model reads this variable at each call, so assigning a new task decides how
        // the next load ends.
        var load = Task.FromException(new IOException());
        var model = Spy<IMiniGamesModel>.Create();
        model.Answer = (method, _) => method.Name == nameof(IMiniGamesModel.LoadMiniGames) ? load : games;
        var view = Spy<IMiniGamesDialogView>.Create();
        var presenter = new MiniGamesDialogPresenter(model.Object);
        presenter.AttachView(view.Object);

        Load();
        load = Task.CompletedTask;
        // The list is filled before the second load, as a successful load would leave it; the
        // first one found it empty.
        games.Set([new(MiniGameId.Jackpot, default, [], [])]);
        Load();
        load = Task.FromException(new IOException());
        Load();

        // Both the cache and the cloud know the game.
        ContentState[] expected = [ContentState.None, ContentState.Loading, ContentState.Empty, ContentState.Loading, ContentState.Available, ContentState.Available];
        // The failed first load ends in Empty and the next try shows Loading again. Nothing
        // follows Available, though the third load fails: a game once shown is not replaced by an
        // empty or loading state.
        Assert.Equal(expected, view.Calls.Where(static call => call.Name == nameof(IMiniGamesDialogView.SetContentState)).Select(static call => (ContentState)call.Arguments[0]!));

        // LoadData is not awaited, so a few frames are run to let one load finish before the next
        // begins; otherwise their states could mix.
        void Load()
        {
            presenter.LoadData();
            game.Host.Run(0.1f);
        }
    }

    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    /// <summary>
    /// Shifts the system clock by a fixed offset, so time still moves on while the game runs.
    /// </summary>
    private sealed class LaterClock(TimeSpan offset) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + offset;
    }
}
