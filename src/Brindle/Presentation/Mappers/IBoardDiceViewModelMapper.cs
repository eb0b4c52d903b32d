using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares the tiles on the board.</summary>
public interface IBoardDiceViewModelMapper
{
    List<BoardDiceViewModel> Map(ILocalGameModel boardModel);
}
