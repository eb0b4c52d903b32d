using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares a hand, as it lies during a round or open after it.</summary>
public interface IPlayerHandViewModelMapper
{
    PlayerHandViewModel Map(ILocalGameModel playerHandModel, string playerId, bool resultHand);
}
