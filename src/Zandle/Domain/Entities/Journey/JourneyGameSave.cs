using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>The journey's current level and the game being played on it.</summary>
public sealed record JourneyGameSave(
    int LevelNumber,
    int LevelProgress,
    bool GameOver,
    bool IsLastLevel,
    JourneyGameTarget StartTarget,
    JourneyGameTarget CurrentTarget,
    GameSave? GameSave,
    List<GameBoardJourneyCrystal>? GameSaveJourneyCrystals)
{
    /// <summary>The level has been played to its end and its target reached.</summary>
    public bool Completed => GameOver && LevelProgress > 99;
}
