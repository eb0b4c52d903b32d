/*
 * Asks for a yes or no on buying one style and hands the answer back as the scene's result. There
 * is no presenter: OnCreateScene connects the buttons, reads the item and its page from the
 * arguments and shows the matching preview. Every way out handled here goes through Close, which
 * stores the result before closing the scene.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Shows a style once more and asks whether it is worth its price.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class PurchaseConfirmationDialogScene : BrindleScene
{
    public const string Endpoint = "PurchaseConfirmationDialog";

    /// <summary>
    /// Null when the arguments carry no item. Both previews then stay hidden, and the result
    /// carries the null on.
    /// </summary>
    private InventoryShopItemViewModel? _inventoryShopItem;

    /// <summary>
    /// Falls back to None while no result has been stored.
    /// </summary>
    public PurchaseConfirmationDialogResult Result => GetSceneResult(PurchaseConfirmationDialogResult.None);

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _btnClose.OnClickListener = _ => Close(isPurchaseConfirmed: false);
        _btnCancel.OnClickListener = _ => Close(isPurchaseConfirmed: false);
        _btnBuy.OnClickListener = _ => Close(isPurchaseConfirmed: true);
        _dimTouch.OnTouchListener = _ => Close(isPurchaseConfirmed: false);

        _inventoryShopItem = Args.Get<InventoryShopItemViewModel?>(OpenSceneArgs.DataKey, null);
        if (_inventoryShopItem is not null)
            ShowStyle(Args.Get(OpenSceneArgs.PageKey, InventoryPage.None), _inventoryShopItem);
    }

    protected override void OnBackButtonPressed() => Close(isPurchaseConfirmed: false);

    private void ShowStyle(InventoryPage page, InventoryShopItemViewModel item)
    {
        // Any page but Application picks the second preview, and that includes None, the value
        // used when the arguments hold no page.
        var preview = page == InventoryPage.Application ? _applicationStyleView : _brindleStyleView;
        StylePreviewViewBinder.Default.Bind(preview, item);
        // The preview is bound and its selection mark removed before it is switched on, so it
        // never appears half filled.
        preview.SetSelected(false);
        preview.Object.SetActive(true);
    }

    private void Close(bool isPurchaseConfirmed)
    {
        // The result comes first, so that it is in place when the scene closes. Declining returns
        // the item too, with the flag set to false.
        SetSceneResult(new PurchaseConfirmationDialogResult(_inventoryShopItem, isPurchaseConfirmed));
        CloseScene();
    }

    /// <summary>The style in question, and the tab that it is on.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        /// <summary>
        /// The keys are public because the scene reads them, and an outer class cannot see the
        /// private members of a nested one.
        /// </summary>
        public const string PageKey = "Page";
        public const string DataKey = "Data";

        public OpenSceneArgs(InventoryPage page, InventoryShopItemViewModel item)
        {
            Set(PageKey, page);
            Set(DataKey, item);
        }
    }
}
