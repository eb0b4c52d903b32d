/*
 * Connects the dialog to its presenter: taps and the back button are passed on, and the presenter
 * answers through the view methods here. OnCreateScene attaches the view before it asks for data,
 * and OnExitScene detaches it. The offers and the loader take turns, because one flag drives both.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Tells a player with too few chips where there are more.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class NotEnoughBalanceDialogScene
    : BrindleScene<INotEnoughBalanceContract.INotEnoughBalancePresenter, NotEnoughBalancePresenter>, INotEnoughBalanceContract.INotEnoughBalanceView
{
    public const string Endpoint = "NotEnoughBalanceDialog";

    private const float CloseDelay = 0.25f;

    public void ShowWatchAdOption(MiniGameViewModel adMiniGame)
    {
        _adGameCard.SetVisible(true);
        MiniGameShopCardViewBinder.Default.Bind(_adGameCard, adMiniGame);
    }

    public void HideWatchAdOption() => _adGameCard.SetVisible(false);

    public void ShowEarnChipsOptions() => ShowOptions(true);

    public void ShowLoader() => ShowOptions(false);

    /// <summary>
    /// LoadData is handed over as a delegate and not called here, so when the offers reload is up
    /// to PlayCards.
    /// </summary>
    public void OpenAdMiniGame() => ShopParts.PlayCards(Navigator, Presenter.LoadData);

    /// <remarks>A dialog of the screen below goes with that screen; one that belongs to none has to go by itself.</remarks>
    public void OpenShop()
    {
        Navigator.OpenMainMenu(MainMenuPage.Shop, withStartNewGameOption: false);
        if (Node.ParentNode is not null)
            return;

        // The scene lives on for another 0.25 seconds, so the presenter lets go of the view now.
        // OnExitScene detaches again, which means DetachView has to bear a second call.
        Presenter.DetachView();
        PostDelay(() => CloseScene(), CloseDelay);
    }

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _dimTouch.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _adGameCard.OnClickListener = _ => Presenter.OnBtnWatchAdClick();
        _goToShopCard.OnClickListener = _ => Presenter.OnBtnGoToShopClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Comes after AttachView, since loading reports back through this view.
        Presenter.LoadData();
        Presenter.TrackNotEnoughBalanceDialogOpen();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// The two objects get opposite values: true shows the offers and hides the loader, false does
    /// the reverse.
    /// </summary>
    private void ShowOptions(bool visible)
    {
        _content.SetActive(visible);
        _loader.SetActive(!visible);
    }
}
