using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Without a server there is nobody to take payments.</remarks>
public sealed class BalanceRepository : IBalanceRepository
{
    public Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount) =>
        Task.FromException<PlayerBalance>(new HttpRequestException("The tile game has no server yet."));
}
