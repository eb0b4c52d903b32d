using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BalanceRepository : IBalanceRepository
{
    public void RefreshPlayerBalance() => throw new NotImplementedException();

    public Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode) => throw new NotImplementedException();

    public Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount, string? paymentId = null) => Task.FromException<PlayerBalance>(new HttpRequestException("The tile game has no server yet."));

    public PlayerBalance GetPlayerBalance() => throw new NotImplementedException();

    public ISource<PlayerBalance> OnPlayerBalanceChanged() => throw new NotImplementedException();
}
