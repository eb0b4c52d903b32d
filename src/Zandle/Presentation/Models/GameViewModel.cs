using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Which game the game screen is to play.</summary>
public sealed class GameViewModel(
    GameSave? gameSave, DailyChallengeGameProperties dailyChallengeGameArgs, JourneyGameSave? journeyEventGameSave)
{
    /// <summary>A new classic game.</summary>
    public static GameViewModel NewGame => new(null, DailyChallengeGameProperties.None, null);

    /// <summary>The classic game to go on with; none for a new one.</summary>
    public GameSave? GameSave { get; set; } = gameSave;

    public DailyChallengeGameProperties DailyChallengeGameArgs { get; set; } = dailyChallengeGameArgs;

    /// <summary>The level to play in the journey; none for other games.</summary>
    public JourneyGameSave? JourneyEventGameSave { get; set; } = journeyEventGameSave;
}
