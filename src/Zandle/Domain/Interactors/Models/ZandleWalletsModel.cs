/*
 * Publishes the player's wallets as an observable list that is refilled from the repository.
 * Initialize subscribes to wallet and user changes, then starts a first load; a full load asks the
 * local source, then the remote one, and both answers land in the same property. Edits and gifts
 * go straight to the repository without touching the list, which catches up when WalletsChanged
 * triggers a local reload. Dispose takes back both subscriptions.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleWalletsModel(
    IZandleWalletsRepository walletsRepository, INimbalAuthRepository<ZandleUser> authRepository) : IZandleWalletsModel
{
    private readonly CompositeDisposable _disposables = [];
    private readonly BehaviorProperty<List<ZandleWallet>> _wallets = new([]);

    public IProperty<List<ZandleWallet>> Wallets => _wallets;

    public void Initialize()
    {
        walletsRepository.WalletsChanged += OnWalletsChanged;
        _disposables.Add(authRepository.OnUserChanged().Subscribe(_ => UpdateWallets()));
        UpdateWallets();
    }

    public void UpdateWallets() => LoadEverywhere().Forget();

    public OperationResult EditBalance(ZandleCurrencyId currencyId, long delta) => walletsRepository.EditBalance(currencyId, delta);

    public OperationResult Give(string giftId, ZandleCurrencyId currencyId, long amount) => walletsRepository.Give(giftId, currencyId, amount);

    public void Dispose()
    {
        _disposables.Clear();
        walletsRepository.WalletsChanged -= OnWalletsChanged;
    }

    private async Task LoadEverywhere()
    {
        // Awaited one after the other, so the local wallets can show early and the remote answer
        // is the last word of this load.
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
    }

    /// <summary>An empty answer means that the wallets could not be read: the known ones stay.</summary>
    private async Task Load(LoadingMode loadingMode)
    {
        // The pattern fails on null as well as on an empty list, so neither reaches subscribers.
        if (await walletsRepository.GetWallets(loadingMode) is { Count: > 0 } wallets)
            _wallets.Set(wallets);
    }

    private void OnWalletsChanged(object? sender, EventArgs args) => Load(LoadingMode.Local).Forget();
}
