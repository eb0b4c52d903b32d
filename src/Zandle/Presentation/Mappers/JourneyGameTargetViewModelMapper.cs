using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows what a journey level asks for.</summary>
public sealed class JourneyGameTargetViewModelMapper(IJourneyCrystalViewModelMapper crystalMapper) : IJourneyGameTargetViewModelMapper
{
    /// <summary>
    /// A missing or empty crystal list becomes null, so a list in the result has at least one
    /// crystal; each is mapped in order by crystalMapper.
    /// </summary>
    public JourneyGameTargetViewModel Map(JourneyGameTarget source) => new(
        source.TargetScore,
        source.TargetCrystals is { Count: > 0 } crystals ? crystals.ConvertAll(crystalMapper.Map) : null,
        source.IsScoreGame,
        source.IsCrystalsGame);
}
