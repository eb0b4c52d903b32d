/*
 * Answers with a fixed reward of 3 lightbulbs, built anew at each call.
 */
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc />
public sealed class AppTrackingRepository : IAppTrackingRepository
{
    public ZandleWallet GetReward() => new(ZandleCurrencyId.Lightbulbs, 3);
}
