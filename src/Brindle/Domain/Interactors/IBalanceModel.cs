using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What the player owns of each currency.</summary>
public interface IBalanceModel
{
    /// <summary>Asks the server in the background; whoever listens to <see cref="OnPlayerBalanceChanged"/> hears the answer.</summary>
    void RefreshPlayerBalance();

    /// <summary>Fails when the server could not be asked.</summary>
    Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode);

    /// <summary>Completes with what is left; fails unless the server has taken the amount.</summary>
    Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, int amount);

    /// <summary>Silent until the next change.</summary>
    ISource<PlayerBalance> OnPlayerBalanceChanged();
}
