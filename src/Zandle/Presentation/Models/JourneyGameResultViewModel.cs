using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A finished level of the journey, for its result screen.</summary>
public sealed class JourneyGameResultViewModel(JourneyGameSave journeyEvent, GameResult result) : GameResultViewModel(result)
{
    public JourneyGameSave JourneyEvent { get; set; } = journeyEvent;
}
