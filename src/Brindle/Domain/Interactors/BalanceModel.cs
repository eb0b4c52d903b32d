/*
 * Gives the screens the player's balance by handing every call to one balance repository. It holds
 * no amount itself, so reading, spending and the change notices all rest on that repository.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class BalanceModel : IBalanceModel
{
    private readonly IBalanceRepository _balance = new BalanceRepository();

    public void RefreshPlayerBalance() => _balance.RefreshPlayerBalance();

    public Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode) => _balance.GetPlayerBalance(loadingMode);

    /// <summary>
    /// The amount is not checked here; the task brings the balance that the repository reports
    /// after spending.
    /// </summary>
    public Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, int amount) => _balance.SpendPlayerBalance(currencyId, amount);

    public ISource<PlayerBalance> OnPlayerBalanceChanged() => _balance.OnPlayerBalanceChanged();
}
