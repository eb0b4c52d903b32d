using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Makes sectors of prizes.</summary>
public interface IRoulettePrizeViewModelMapper
{
    /// <param name="activePrizeId">The prize that was won, or -1.</param>
    List<RoulettePrizeViewModel> Map(IEnumerable<SpinScoreMultiplierRoulettePrize>? prizes, int activePrizeId);

    RoulettePrizeViewModel Map(SpinScoreMultiplierRoulettePrize prize, int activePrizeId);
}
