/*
 * Reads the player's wallets and changes their balances through the wallets service, turning
 * exceptions into an empty list or a ServerError. Both ways of changing a balance go through
 * Change, which announces a success to the subscribers of WalletsChanged. The event carries no
 * amounts, so a subscriber has to load the wallets again.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Wallets;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc />
public sealed class ZandleWalletsRepository(
    INimbalDataSourceMapper dataSourceMapper,
    IZandleWalletMapper walletMapper,
    IZandleCurrencyIdMapper currencyIdMapper,
    INimbalApplication nimbalApplication)
    : IZandleWalletsRepository
{
    /// <summary>
    /// Shared by all instances, so a screen holding another repository also hears of a change.
    /// Subscribers must remove themselves to be released.
    /// </summary>
    private static EventHandler? s_walletsChanged;

    private readonly IWalletsService _walletsService = nimbalApplication.GetWalletsService();

    public event EventHandler WalletsChanged
    {
        add => s_walletsChanged += value;
        remove => s_walletsChanged -= value;
    }

    public async Task<List<ZandleWallet>> GetWallets(LoadingMode loadingMode)
    {
        try
        {
            return [.. (await _walletsService.GetWallets(dataSourceMapper.Map(loadingMode))).Select(walletMapper.Map)];
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            // A failed load looks like a player without wallets; only the log tells them apart.
            return [];
        }
    }

    public OperationResult EditBalance(ZandleCurrencyId currencyId, long delta) =>
        Change(() => _walletsService.EditBalance(currencyIdMapper.Map(currencyId), delta));

    public OperationResult Give(string giftId, ZandleCurrencyId currencyId, long amount) =>
        Change(() => _walletsService.Give(giftId, currencyIdMapper.Map(currencyId), amount));

    private OperationResult Change(Action change)
    {
        try
        {
            change();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return OperationResult.ServerError;
        }

        // Raised outside the try on purpose of order: the change is already made, so an exception
        // from a handler goes to the caller and is not reported as a ServerError.
        s_walletsChanged?.Invoke(this, EventArgs.Empty);
        return OperationResult.Success;
    }
}
