/*
 * Shows the shop items of one page and turns taps into equipping or buying. The model's item list
 * is mapped into a property that the attached view subscribes to, so loading only has to ask the
 * model, first locally and then remotely. A tap first tries to equip; an item that is not owned is
 * bought at once if free, or after the view's confirmation, and equipped when the purchase
 * succeeds. One token source stands for the purchase whose result is still wanted, and a newer tap
 * or Destroy releases it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IInventoryPageContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>One tab of styles: a tap wears one; one that the player doesn't have yet is bought first.</summary>
public sealed class InventoryPagePresenter(IPlayerInventoryShopModel playerInventoryShopModel) : IInventoryPagePresenter
{
    private const int PurchaseErrorRequestCode = int.MinValue;

    /// <summary>
    /// Starts with an empty list, so LoadData can read its count before the model has delivered
    /// anything.
    /// </summary>
    private readonly BehaviorProperty<List<InventoryShopItemViewModel>> _inventoryItems = new([]);
    private readonly BehaviorProperty<ContentState> _contentState = new(ContentState.None);
    private readonly DisposableCancellationTokenSource _tokenSource = new();
    private readonly CompositeDisposable _disposables = [];
    private DisposableCancellationTokenSource? _applyStyleRequestToken;
    private InventoryPage _inventoryPage;
    private IInventoryPageView? _view;

    public InventoryPagePresenter() : this(new PlayerInventoryShopModel())
    {
    }

    public void AttachView(IInventoryPageView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(
            _contentState.Subscribe(view.SetContentState),
            _inventoryItems.Subscribe(view.SetInventory),
            playerInventoryShopModel.InventoryItems().Subscribe(OnInventoryItemsChanged));
    }

    public void DetachView()
    {
        // A purchase under way outlives the view: its dialogs are skipped through the null view,
        // but its item is still equipped on success. Destroy is the call that gives it up.
        _view = null;
        _disposables.Clear();
    }

    public async void Initialize(InventoryPage page)
    {
        _inventoryPage = page;
        var group = page == InventoryPage.Brindle ? PlayerInventoryShopItemGroup.Brindle : PlayerInventoryShopItemGroup.Application;
        await LoadData(LoadingMode.Local, group);
        await LoadData(LoadingMode.Remote, group);
    }

    public void OnInventoryItemClick(InventoryShopItemViewModel item)
    {
        if (item.IsLoading)
            return;

        var result = playerInventoryShopModel.EquipInventoryItem(item.ShopItemId, item.CatalogItemId);
        // Runs whatever the result was, so that an earlier purchase that ends later does not
        // replace the style just tapped.
        ForgetPurchase();
        if (result != EquipInventoryResult.ErrorNotOwned)
            return;

        if (item.IsFree)
            PurchaseAndEquipInventoryItem(item);
        else
            _view?.OpenPurchaseConfirmationDialog(_inventoryPage, item);
    }

    public void OnConfirmPurchaseInventoryItem(InventoryShopItemViewModel item)
    {
        ForgetPurchase();
        PurchaseAndEquipInventoryItem(item);
    }

    public void Destroy()
    {
        ForgetPurchase();
        _tokenSource.Release();
    }

    private async Task LoadData(LoadingMode mode, PlayerInventoryShopItemGroup group)
    {
        // Taken before the load, so a page that already shows items keeps its state when a load
        // fails. With no items and both loads failing, the state goes Loading, Empty, Loading,
        // Empty.
        var isEmpty = _inventoryItems.Get().Count == 0;
        if (isEmpty)
            _contentState.Set(ContentState.Loading);

        if (await playerInventoryShopModel.Initialize(mode, group) == OperationResult.Success)
            _contentState.Set(ContentState.Available);
        else if (isEmpty)
            _contentState.Set(ContentState.Empty);
    }

    private async void PurchaseAndEquipInventoryItem(InventoryShopItemViewModel item)
    {
        // Linked to the presenter's own source, so Destroy reaches it too. ForgetPurchase must
        // have run before, or the source of the earlier purchase would be overwritten without a
        // release.
        _applyStyleRequestToken = _tokenSource.CreateLinkedTokenSource();
        try
        {
            var purchase = playerInventoryShopModel.PurchaseInventoryItem(item.ShopItemId, item.CatalogItemId);
            switch (await purchase.RunWithToken(_applyStyleRequestToken.Token))
            {
                case PurchaseOperationResult.Success:
                    playerInventoryShopModel.EquipInventoryItem(item.ShopItemId, item.CatalogItemId);
                    break;
                case PurchaseOperationResult.ErrorNotEnoughBalance:
                    _view?.OpenNotEnoughBalanceDialog(new() { Title = StringId.ChipsShortTitle.ToText() });
                    break;
                // Takes in each result without a case of its own, also one added to the enum
                // later.
                default:
                    ShowPurchaseErrorMessage();
                    break;
            }
        }
        catch (OperationCanceledException)
        {
            Log.Info("PurchaseAndEquipInventoryItem canceled");
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            ShowPurchaseErrorMessage();
        }
    }

    /// <summary>The purchase goes on, but its style is not put on any more.</summary>
    private void ForgetPurchase()
    {
        _applyStyleRequestToken?.Release();
        _applyStyleRequestToken = null;
    }

    private void ShowPurchaseErrorMessage() => _view?.OpenPurchaseErrorDialog(MessageBoxDialogViewModel.CreateNegative(
        StringId.StylePurchaseFailedTitle.ToText(), StringId.StylePurchaseFailedText.ToText(), StringId.OkButton.ToText(), PurchaseErrorRequestCode));

    private void OnInventoryItemsChanged(List<PlayerInventoryShopItem> items) =>
        _inventoryItems.Set(items.ConvertAll(InventoryShopItemViewModelMapper.Default.Map));
}
