using Kestrova.Zandle.Domain.Entities.Tutorial;

namespace Kestrova.Zandle.Domain.Interactors.Analytics;

/// <summary>Reports how far players get in the tutorial.</summary>
public interface ITutorialAnalytics
{
    void HandleTutorialEvent(TutorialEvent tutorialEvent);
}
