/*
 * Shows the styles of one page, chosen by the scene's arguments, and passes clicks and confirmed
 * purchases to the presenter. LoadData initialises the presenter with that page, both on creation
 * and on a retry; the presenter answers with SetInventory and SetContentState. A purchase goes
 * through a confirmation dialog whose result returns in OnDialogResult.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The styles of the tiles or of the application, to wear and to buy.</summary>
public sealed partial class InventoryPageFragmentScene
    : BrindleFragmentScene<IInventoryPageContract.IInventoryPagePresenter, InventoryPagePresenter>,
        IInventoryPageContract.IInventoryPageView
{
    public const string ApplicationPageEndpoint = "InventoryApplicationPageFragment";
    public const string BrindlePageEndpoint = "InventoryBrindlePageFragment";

    /// <summary>
    /// Created in BindView from the template and container that Build chose; SetInventory needs it
    /// to exist.
    /// </summary>
    private InventoryAdapter _adapter = null!;

    public void OpenPurchaseConfirmationDialog(InventoryPage page, InventoryShopItemViewModel item) =>
        Navigator.OpenPuchaseConfirmationDialog(this, page, item);

    public void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog) => Navigator.OpenShopDialog(shopDialog);

    public void OpenPurchaseErrorDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void SetInventory(List<InventoryShopItemViewModel> items) => _adapter.SetData(items);

    public void SetContentState(ContentState state)
    {
        // Each part is compared with the state separately, so at most one is visible, and a state
        // that matches none hides all three.
        _contentView.SetActive(state == ContentState.Available);
        _loaderView.SetActive(state == ContentState.Loading);
        _emptyView.SetActive(state == ContentState.Empty);
    }

    protected override void BindView()
    {
        _adapter = new(_viewRef, _container) { OnClickListener = Presenter.OnInventoryItemClick };
        _btnTryAgain.OnClickListener = _ => LoadData();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Attached before loading, because the loaded items and the content state are shown
        // through the view.
        Presenter.AttachView(this);
        LoadData();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Goes on only if the purchase was confirmed and an item came with it; a cancelled dialog
        // or a missing result matches nothing and changes nothing.
        if (dialog is PurchaseConfirmationDialogScene { Result: { IsPurchaseConfirmed: true, InventoryShopItem: { } item } })
            Presenter.OnConfirmPurchaseInventoryItem(item);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        Presenter.Destroy();
    }

    /// <summary>
    /// Falls back to InventoryPage.None when the arguments hold no page.
    /// </summary>
    private void LoadData() => Presenter.Initialize(Args.Get(OpenSceneArgs.PageKey, InventoryPage.None));

    /// <summary>Which styles to show.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        /// <summary>
        /// The constructor writes under this key and LoadData reads with it, so both must go on
        /// using the constant.
        /// </summary>
        public const string PageKey = "";

        public OpenSceneArgs(InventoryPage page) => Set(PageKey, page);
    }
}
