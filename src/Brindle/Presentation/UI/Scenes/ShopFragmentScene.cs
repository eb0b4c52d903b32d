/*
 * Ties the shop page to its presenter. BindView connects the header buttons and hands the
 * presenter to the offer cards; OnCreateScene attaches the view, loads the offers and reports the
 * opening. The cards themselves are reached through IMiniGameCardsView, while the Open methods
 * lead to the games and dialogs.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's page on which the player comes by chips.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ShopFragmentScene
    : BrindleFragmentScene<IShopFragmentContract.IShopFragmentPresenter, ShopFragmentPresenter>,
        IShopFragmentContract.IShopFragmentView, IMiniGameCardsView
{
    public const string Endpoint = "ShopFragment";

    MiniGameCards IMiniGameCardsView.Cards => _cards;

    public void ShowGetFreeChipsError(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenJackpotGame() => Navigator.OpenJackpot();

    /// <summary>
    /// LoadData runs again once the cards' dialog has closed, as playing may change what is on
    /// offer. If no dialog opened, nothing is reloaded.
    /// </summary>
    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    void IShopFragmentContract.IShopFragmentView.GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _cards.Bind(Presenter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached first, so that LoadData has somewhere to show its result.
        Presenter.AttachView(this);
        Presenter.LoadData();
        Presenter.TrackShopFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
