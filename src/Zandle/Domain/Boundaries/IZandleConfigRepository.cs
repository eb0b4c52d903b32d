using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's remotely set values, as last fetched.</summary>
public interface IZandleConfigRepository
{
    /// <summary>Whether the tutorial leads straight into a game, or to the menu.</summary>
    bool StartGameAfterTutorial();

    /// <summary>The chance that a dealt digit pairs with a neighbour.</summary>
    float GetStartNumbersMatchingProbability();

    NumbersGenerationAlgorithmVariant GetNumbersGenerationAlgorithm();

    float GetGamesPlayedDifficultyCoefficient();

    float GetGameStageDifficultyCoefficient();

    bool IsAdaptiveDifficultyEnabled();

    int GetBombHintRadius();

    List<GameHintId> GetEnabledHints();

    /// <summary>Days from a player's arrival to the journey.</summary>
    int GetJourneyStartTime();

    /// <summary>Days from the journey's announcement to its start.</summary>
    int GetJourneyAnnounceTime();
}
