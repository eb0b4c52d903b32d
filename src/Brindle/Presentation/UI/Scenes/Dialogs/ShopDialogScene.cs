/*
 * Lets the player win chips without leaving the place where they ran out. It is a view for the
 * shop presenter and also supplies its cards through IMiniGameCardsView, so code written for that
 * interface can update them. Creation attaches, initializes, loads and then tracks, in that order.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Logs;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Comes up where the player has too few chips, and lets him win some on the spot.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ShopDialogScene
    : BrindleScene<IShopDialogContract.IShopDialogPresenter, ShopDialogPresenter>,
        IShopDialogContract.IShopDialogView, IMiniGameCardsView
{
    public const string Endpoint = "ShopDialog";

    /// <summary>
    /// Explicit, so the cards are reached through the interface and do not become part of the
    /// scene's public face.
    /// </summary>
    MiniGameCards IMiniGameCardsView.Cards => _cards;

    public void SetTitle(string title) => _title.SetLocalizedText(title);

    /// <summary>
    /// The dialog has no jackpot card; the contract still demands the method, so a call is logged
    /// and otherwise ignored.
    /// </summary>
    public void SetJackpotGameState(MiniGameViewModel? jackpotGame) => Log.Info("Shop Dialog Scene does not support SetJackpotGameState");

    public void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenJackpotGame() => Log.Info("Shop Dialog Scene does not support OpenJackpotGame");

    /// <summary>
    /// LoadData is handed over as a callback, not called here, so that the offers can be loaded
    /// anew in connection with the game.
    /// </summary>
    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    void IShopFragmentContract.IShopFragmentView.GoBack() => CloseScene();

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnBackClick();
        // The cards wire their own buttons to the presenter; here only the ways out are bound.
        _cards.Bind(Presenter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // The heading data comes before LoadData, so the presenter knows how it was opened when it
        // starts to load.
        Presenter.Initialize(SceneArgs<ShopDialogViewModel>.Read(Args));
        Presenter.LoadData();
        Presenter.TrackShopDialogOpen();
    }

    /// <summary>
    /// Back takes the same route as the button and the shade, and the presenter decides whether
    /// GoBack follows.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnBackClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>How to head the dialog.</summary>
    public sealed class OpenSceneArgs(ShopDialogViewModel? shopDialog) : SceneArgs<ShopDialogViewModel>(shopDialog);
}
