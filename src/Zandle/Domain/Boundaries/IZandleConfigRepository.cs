using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's remotely set values, as last fetched.</summary>
public interface IZandleConfigRepository : IConfigRepository
{
    bool StartGameAfterTutorial();

    bool IsAddNumbersHintInterstitialEnabled();

    bool IsAdaptiveDifficultyEnabled();

    string GetGoogleWebClientId();

    /// <summary>The chance that a dealt digit pairs with a neighbour.</summary>
    float GetStartNumbersMatchingProbability();

    float GetGamesPlayedDifficultyCoefficient();

    float GetGameStageDifficultyCoefficient();

    int GetGamesPlayedThresholdToAppReview();

    int GetGamesPlayedPeriodToAppReview();

    int GetUndoInterstitialAdInterval();

    int GetBombHintRadius();

    NumbersGenerationAlgorithmVariant GetNumbersGenerationAlgorithm();

    List<GameHintId> GetEnabledHints();

    /// <summary>In days after the player came.</summary>
    int GetJourneyStartTime();

    /// <summary>In days before the journey starts.</summary>
    int GetJourneyAnnounceTime();

    List<HolidayEventSettings> GetHolidayEventsSettings();
}
