using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's wallet. The server alone decides on amounts.</summary>
public interface IBalanceRepository
{
    /// <summary>Completes with what is left; fails when the server could not be asked.</summary>
    Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount);
}
