using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's remotely set values, as last fetched.</summary>
public interface IZandleConfigRepository
{
    /// <summary>The chance that a dealt digit pairs with a neighbour.</summary>
    float GetStartNumbersMatchingProbability();

    NumbersGenerationAlgorithmVariant GetNumbersGenerationAlgorithm();

    float GetGamesPlayedDifficultyCoefficient();

    float GetGameStageDifficultyCoefficient();

    bool IsAdaptiveDifficultyEnabled();

    int GetBombHintRadius();

    List<GameHintId> GetEnabledHints();
}
