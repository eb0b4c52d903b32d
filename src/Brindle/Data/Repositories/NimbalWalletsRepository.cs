using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <summary>The place of the back-end framework's wallets, which no game with these currencies keeps there: each call is refused.</summary>
public sealed class NimbalWalletsRepository : IWalletsRepository
{
    public Task<OperationResult> AddBalance(CurrencyId currencyId, int delta) => throw new NotImplementedException();

    public Task<Wallet> GetWallet(CurrencyId currencyId, LoadingMode loadingMode) => throw new NotImplementedException();

    public Task<List<Wallet>> GetWallets(LoadingMode loadingMode) => throw new NotImplementedException();
}
