using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's wallet. The server alone decides on amounts; every screen sees the same balance.</summary>
public interface IBalanceRepository
{
    /// <summary>Asks the server in the background; whoever listens to <see cref="OnPlayerBalanceChanged"/> hears the answer.</summary>
    void RefreshPlayerBalance();

    /// <summary>Fails when the server could not be asked.</summary>
    Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode);

    /// <summary>Completes with what is left; fails unless the server has taken the amount.</summary>
    /// <param name="paymentId">Names the payment, so that one tried again is taken once. None for a payment that is tried only once.</param>
    /// <param name="purpose">Whoever pays for a game may win it afterwards.</param>
    Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount, string? paymentId = null, PaymentPurpose purpose = PaymentPurpose.Game);

    /// <summary>As last heard from the server.</summary>
    PlayerBalance GetPlayerBalance();

    /// <summary>Silent until the next change.</summary>
    ISource<PlayerBalance> OnPlayerBalanceChanged();
}
