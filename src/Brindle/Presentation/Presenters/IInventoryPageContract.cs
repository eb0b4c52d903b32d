using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface IInventoryPageContract
{
    interface IInventoryPageView : IView
    {
        void OpenPurchaseConfirmationDialog(InventoryPage page, InventoryShopItemViewModel item);

        void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog);

        void OpenPurchaseErrorDialog(MessageBoxDialogViewModel messageBox);

        void SetInventory(List<InventoryShopItemViewModel> items);

        void SetContentState(ContentState state);
    }

    interface IInventoryPagePresenter : IPresenter<IInventoryPageView>
    {
        void OnConfirmPurchaseInventoryItem(InventoryShopItemViewModel item);

        void OnInventoryItemClick(InventoryShopItemViewModel item);

        /// <summary>Loads the styles of a tab: first what the device knows, then what the server says.</summary>
        void Initialize(InventoryPage page);

        /// <summary>Waits for nothing any more.</summary>
        void Destroy();
    }
}
