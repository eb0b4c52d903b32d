using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Keeps the player's journey and its reward.</summary>
public interface IJourneyRepository
{
    /// <summary>Raised after a completed journey has been stored.</summary>
    event EventHandler JourneyCompleted;

    JourneyInfo? GetJourneyEvent();

    void SaveJourneyEvent(JourneyInfo journeyInfo);

    /// <summary>Replaces the stored journey's level.</summary>
    void SaveGame(JourneyGameSave journeyGameSave);

    /// <summary>Gives the trophy and ends the journey.</summary>
    void TakeJourneyReward();

    Task<JourneyReward?> GetJourneyReward(LoadingMode loadingMode, string language);
}
