using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Names the hints for the screens; what they do not know becomes none.</summary>
public sealed class GameHintIdViewModelMapper : IGameHintIdViewModelMapper
{
    public GameHintIdViewModel Map(GameHintId source) =>
        Enum.IsDefined((GameHintIdViewModel)source) ? (GameHintIdViewModel)source : GameHintIdViewModel.None;
}
