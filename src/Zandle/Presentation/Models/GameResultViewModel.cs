using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A finished game, for its result screen.</summary>
public class GameResultViewModel(GameResult result)
{
    public GameResult Result { get; set; } = result;
}
