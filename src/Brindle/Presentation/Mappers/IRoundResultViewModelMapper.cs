/*
 * Contract for one result from the local and remote game models, or a list from a game state.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares the results of rounds.</summary>
public interface IRoundResultViewModelMapper
{
    RoundResultViewModel Map(ILocalGameModel local, IRemoteGameModel remote);

    /// <summary>
    /// Both players have the same type, so swapping them compiles but exchanges their sides.
    /// </summary>
    List<RoundResultViewModel> Map(GameState gameState, BrindlePlayer mainPlayer, BrindlePlayer opponentPlayer);
}
