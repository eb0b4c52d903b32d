/*
 * Drives the presenters of the quit, ad break, round result and game result dialogs without any
 * scene. Each test starts a running game, attaches a presenter to a Spy view and calls the
 * handlers that the real view would call. The result is read from the calls the spy has recorded,
 * and in places from the analytics or the session data. The order of attaching, initializing and
 * reporting the view as ready is part of what is tested.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters.Generic;
using static Kestrova.Common.Presentation.Presenters.IAdBreakDialogContract;
using static Kestrova.Common.Presentation.Presenters.IGameResultContract;
using static Kestrova.Common.Presentation.Presenters.IQuitGameDialogContract;
using static Kestrova.Common.Presentation.Presenters.IRoundResultDialogContract;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>What the dialogs over the table do when their buttons are used.</summary>
public sealed class DialogPresenterTests
{
    /// <summary>
    /// The same flag picks the button, the value expected in CloseWithResult and the report:
    /// leaving gives true with the leave event, staying gives false with the play event.
    /// </summary>
    [Theory]
    [InlineData(true, "quit_game_dialog_result_leave")]
    [InlineData(false, "quit_game_dialog_result_play")]
    public void Leaving_and_staying_are_answered_and_reported(bool leaves, string report)
    {
        using var game = new RunningBrindle().UntilHome();
        var view = Spy<IQuitGameDialogView>.Create();
        var presenter = new QuitGameDialogPresenter();
        presenter.AttachView(view.Object);

        if (leaves)
            presenter.OnBtnLeaveClick();
        else
            presenter.OnBtnStayClick();

        Assert.Equal(leaves, view.Last<bool>(nameof(IQuitGameDialogView.CloseWithResult)));
        Assert.Contains(game.Analytics.Events, sent => sent.Name == report);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_ad_break_without_an_ad_is_over_at_once(bool isAdReady)
    {
        using var game = new RunningBrindle(prepare: game => game.Ads.HasAds = isAdReady).UntilHome();
        game.Host.Run(200);
        var view = Spy<IAdBreakDialogView>.Create();
        var presenter = new AdBreakDialogPresenter();
        presenter.AttachView(view.Object);
        presenter.Initialize("Inter_GetCoins");

        presenter.OnViewReady();

        // Single also demands that attaching and initializing called nothing on the view, so the
        // one recorded call stems from OnViewReady.
        Assert.Equal(isAdReady ? nameof(IAdBreakDialogView.ShowInterstitialAd) : nameof(IAdBreakDialogView.Close), view.Calls.Single().Name);
    }

    [Fact]
    public void A_round_result_reaches_a_view_that_comes_later_and_closes_when_time_is_up()
    {
        using var game = new RunningBrindle().UntilHome();
        var view = Spy<IRoundResultDialogView>.Create();
        var player = new PlayerRoundResultViewModel(BrindlePlayerViewModel.None, 0, 0, 0);
        var presenter = new RoundResultDialogPresenter();
        presenter.Initialize(new RoundResultViewModel(player, player, "", "", TimeSpan.FromSeconds(10)));
        // A null result must not wipe out the one given before: SetRoundResult is still expected
        // once the view is attached.
        presenter.Initialize(null);

        presenter.AttachView(view.Object);
        presenter.OnTimerExpire();

        // The sequence is compared as a whole, so an extra call fails as well, and the ad has to
        // be closed before the dialog is.
        Assert.Equal(
            [nameof(IRoundResultDialogView.SetRoundResult), nameof(IRoundResultDialogView.CloseMrecAd), nameof(IRoundResultDialogView.Close)],
            view.Calls.Select(static call => call.Name));
    }

    /// <summary>
    /// The two cases cover both flags at once: a win outside the lobby plays the sound and opens
    /// the Tourney page, a loss from the lobby plays none and opens the lobby.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_finished_game_is_remembered_and_leads_back_to_where_it_came_from(bool isWin, bool isLobby)
    {
        using var game = new RunningBrindle().UntilHome();
        var view = Spy<IGameResultView>.Create();
        var presenter = new GameResultPresenter();
        presenter.AttachView(view.Object);

        presenter.Initialize(new(
            new GameResult { PlayedGame = GameId.Draw, ResultState = GameState.Empty, IsWin = isWin }, BrindlePlayer.None, BrindlePlayer.None, isLobby));
        presenter.OnViewReady();
        presenter.OnBtnContinueClick();

        // Read through a new SessionDataModel, so the presenter must have stored the game
        // somewhere that outlives its own model instance.
        Assert.Equal(BrindleGameId.Draw, new SessionDataModel().LastPlayedGame().Get());
        Assert.Equal(isWin ? 1 : 0, view.Count(nameof(IGameResultView.PlayOnWinSfx)));
        Assert.Equal(isLobby ? 1 : 0, view.Count(nameof(IGameResultView.OpenLobby)));
        // Last returns the default of the enum when no OpenMainMenu call was recorded.
        Assert.Equal(isLobby ? MainMenuPage.None : MainMenuPage.Tourney, view.Last<MainMenuPage>(nameof(IGameResultView.OpenMainMenu)));
    }
}
