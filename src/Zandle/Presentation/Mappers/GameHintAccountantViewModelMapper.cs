using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows how many uses of a hint are left.</summary>
public sealed class GameHintAccountantViewModelMapper : IGameHintAccountantViewModelMapper
{
    /// <summary>
    /// Splits one availability state into two flags: AvailableByAds gives available and ad
    /// required, Unavailable gives neither, and any other state gives available without an ad.
    /// </summary>
    public GameHintAccountantViewModel Map(GameHintAccountant source) => new(
        source.Balance,
        source.Availability != GameHintAvailabilityState.Unavailable,
        source.Availability == GameHintAvailabilityState.AvailableByAds,
        source.AdFillCount);
}
