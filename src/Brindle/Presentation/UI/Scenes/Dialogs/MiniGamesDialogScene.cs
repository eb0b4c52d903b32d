/*
 * Offers the small games and opens the one the player picks. The cards are bound to the presenter
 * in BindView, and loading begins in OnCreateScene, as soon as the view is attached.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Offers the small games: free chips, the jackpot and the cards.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MiniGamesDialogScene
    : BrindleScene<IMiniGamesDialogContract.IMiniGamesDialogPresenter, MiniGamesDialogPresenter>,
        IMiniGamesDialogContract.IMiniGamesDialogView, IMiniGameCardsView
{
    public const string Endpoint = "MiniGamesDialog";

    /// <summary>
    /// Implemented explicitly, so the cards are reached only through IMiniGameCardsView and aren't
    /// a public member of the scene.
    /// </summary>
    MiniGameCards IMiniGameCardsView.Cards => _cards;

    public void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenJackpotGame() => Navigator.OpenJackpot();

    /// <summary>
    /// Passes the presenter's LoadData along as a callback, so the offers can be loaded again in
    /// connection with the card game.
    /// </summary>
    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _cards.Bind(Presenter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Must follow AttachView, since the presenter reports what it loads to the view.
        Presenter.LoadData();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
