/*
 * Connects the home page to its presenter, which loads the games, the tournament and any running
 * game and pushes them in through the public methods. Data is loaded on creation, again when the
 * language changes, and again shortly after the tournament on the card has ended. Clicks on the
 * cards and games go to the presenter, which decides what to open.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's first page: a card for each variant.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class HomeFragmentScene
    : BrindleFragmentScene<IHomeFragmentContract.IHomeFragmentPresenter, HomeFragmentPresenter>, IHomeFragmentContract.IHomeFragmentView
{
    public const string Endpoint = "HomeFragment";

    /// <summary>
    /// Created in BindView, so the games and the visibility of their prices cannot be set before
    /// that has run.
    /// </summary>
    private BrindleGamesAdapter _brindleGamesAdapter = null!;

    public void SetBrindleGames(List<BrindleGameViewModel> brindleGames) => _brindleGamesAdapter.SetData(brindleGames);

    public void SetTurneyInfo(PlayerTournamentViewModel tournamentInfo) => TournamentCardViewBinder.Default.Bind(_tournamentCard, tournamentInfo);

    public void OpenTurney() => Navigator.OpenMainMenu(MainMenuPage.Tourney, withStartNewGameOption: false);

    public void SetPricesVisible(bool visible) => _brindleGamesAdapter.SetPricesVisible(visible);

    public void ShowRunningGame(BrindleGameViewModel brindleGame, string opponentName)
    {
        // The card is filled before it is shown, so it does not appear with an earlier game.
        _runningGameCard.SetGame(brindleGame, opponentName);
        SetRunningGameVisible(true);
    }

    public void HideRunningGame() => SetRunningGameVisible(false);

    public void OpenLobby(string roomId) => Navigator.OpenLobby(roomId);

    /// <summary>
    /// Passes this scene along as the dialog's owner; the answer is handled in OnDialogResult.
    /// </summary>
    public void OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog) => Navigator.OpenShopDialog(shopDialog);

    public void OpenGameScoreMultiplier(BrindleGameViewModel brindleGame) => Navigator.OpenGameScoreMultiplierScene(brindleGame);

    public void OpenGameMatchmaking(BrindleGameViewModel brindleGame) => Navigator.OpenMatchmaking(brindleGame);

    protected override void BindView()
    {
        _brindleGamesAdapter = new(s_gameButton) { OnClickListener = Presenter.OnBrindleGameClick };
        _gamesRecycler.SetAdapter(_brindleGamesAdapter);
        // The reload is put off so that the player can see the ended state before new data
        // replaces it.
        _tournamentCard.OnEnded = () => PostDelay(Presenter.LoadData, RankingParts.SecondsToSeeTheEnd);
        _tournamentCard.OnClickListener = _ => Presenter.OnTournamentCardClick();
        _runningGameCard.OnClickListener = _ => Presenter.OnRunningGameClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Must come before LoadData, whose results are shown through the view.
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackHomeFragmentOpen();
    }

    protected override void OnLocalizationChanged() => Presenter.LoadData();

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Results of other kinds of dialog are left to the base class.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// The two cards share one place, so they are switched together and exactly one is active.
    /// </summary>
    private void SetRunningGameVisible(bool visible)
    {
        _runningGameCard.Object.SetActive(visible);
        _tournamentCard.Object.SetActive(!visible);
    }
}
