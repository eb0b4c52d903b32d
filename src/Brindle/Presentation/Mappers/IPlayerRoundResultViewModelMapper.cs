using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares what a round brought one player.</summary>
public interface IPlayerRoundResultViewModelMapper
{
    PlayerRoundResultViewModel Map(RoundResult roundResult, BrindlePlayer player);
}
