/*
 * Runs the wait for an opponent between its presenter and the objects built by Build.
 * OnCreateScene attaches the presenter and gives it the game from the scene's arguments, and
 * OnEnteredScene starts the search. The presenter answers through the Set methods and finally
 * StartGame, which locks the page and opens the game after a short delay. The flag _isStarting is
 * shared by the back button and the card clicks, so both stop working once the game is on its way.
 * OnExitScene takes the view away from the presenter before ending it.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player waits for an opponent.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MatchmakingScene
    : BrindleScene<IMatchmakingContract.IMatchmakingPresenter, MatchmakingPresenter>, IMatchmakingContract.IMatchmakingView
{
    public const string Endpoint = "Matchmaking";

    /// <summary>
    /// How long both players stay in view between StartGame and the opening of the game.
    /// </summary>
    private const float SecondsToMeet = 1.5f;

    /// <summary>
    /// Set by HideWayOut and never reset, so a scene that has locked its exits stays locked.
    /// </summary>
    private bool _isStarting;

    public void SetGameDetails(BrindleGameViewModel brindleGame)
    {
        _gameVariant.Text = brindleGame.ShortName;
        GameButtonViewBinder.Default.Bind(_gameIcon, brindleGame);
        // A game that is already running gets the same lock as StartGame, but no navigation is
        // scheduled here.
        if (brindleGame.IsRunning)
            HideWayOut();
    }

    public void SetMainPlayerProfile(BrindlePlayerViewModel playerProfile) => PlayerPreviewCardViewBinder.Default.Bind(_leftPlayerCard, playerProfile);

    public void SetOpponentPlayerProfile(BrindlePlayerViewModel playerProfile) => PlayerPreviewCardViewBinder.Default.Bind(_rightPlayerCard, playerProfile);

    /// <summary>
    /// Showing the loader also empties the opponent's card; hiding it touches only the rings, and
    /// the card is filled by SetOpponentPlayerProfile.
    /// </summary>
    public void SetOpponentPlayerLoaderVisible(bool visible)
    {
        _indicatorSearchingPlayer.SetActive(visible);
        if (visible)
            _rightPlayerCard.SetEmpty(true);
    }

    public void SetGameAdvice(string title, string advice) => _gameAdvice.SetAdvice(title, advice);

    public void StartGame(BrindleGameViewModel brindleGame)
    {
        // Locked before the delay begins, or the player could still go home or open a card during
        // those 1.5 seconds.
        HideWayOut();
        PostDelay(() => Navigator.OpenGame(), SecondsToMeet);
    }

    public void GoHome() => Navigator.OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false);

    public void OpenPlayerPreviceDialog(bool me) => Navigator.OpenPlayerCardDialog(me);

    public void OpenServerLostDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    protected override void BindView()
    {
        _btnHome.OnClickListener = _ => Presenter.OnBtnHomeClick();
        // The cards stay clickable after the lock, so their clicks pass through OpenCard, which
        // drops them once _isStarting is set.
        _leftPlayerCard.OnClickListener = _ => OpenCard(Presenter.OnMainPlayerClick);
        _rightPlayerCard.OnClickListener = _ => OpenCard(Presenter.OnOpponentPlayerClick);
        _gameAdvice.OnBtnNextAdviceClickListener = _ => Presenter.OnBtnNextAdviceClick();
        _gameAdvice.OnBtnPrevAdviceClickListener = _ => Presenter.OnBtnPrevAdviceClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Navigator.ClearHistory();
        // Attached before Initialize, so that the presenter has its view if it wants to show the
        // game at once.
        Presenter.AttachView(this);
        // Without arguments the presenter gets BrindleGameViewModel.None rather than null.
        Presenter.Initialize(SceneArgs<BrindleGameViewModel>.Read(Args) ?? BrindleGameViewModel.None);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.SearchGame();
    }

    /// <remarks>Only a hidden window stops the search: players look at other windows while they wait.</remarks>
    protected override void OnPauseChanged(bool paused)
    {
        base.OnPauseChanged(paused);
        Presenter.OnViewFocusChanged(!paused);
    }

    /// <summary>
    /// The back button does what the home button does. Hiding that button doesn't cover this path,
    /// hence the check of the flag.
    /// </summary>
    protected override void OnBackButtonPressed()
    {
        if (!_isStarting)
            Presenter.OnBtnHomeClick();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Results of other dialogs, such as the player card, don't reach the presenter.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        // End runs with the view already detached, so it must not count on showing anything here.
        Presenter.End();
    }

    /// <summary>Whoever turns round on the way to his table would lose it.</summary>
    private void HideWayOut()
    {
        _isStarting = true;
        _btnHome.IsInteractable = false;
        _btnHome.Object.SetActive(false);
    }

    /// <summary>A dialog would stand in the way of the table.</summary>
    private void OpenCard(Action open)
    {
        if (!_isStarting)
            open();
    }

    /// <summary>Which game.</summary>
    public sealed class OpenSceneArgs(BrindleGameViewModel? data) : SceneArgs<BrindleGameViewModel>(data);
}
