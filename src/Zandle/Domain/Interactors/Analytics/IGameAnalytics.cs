using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Analytics;

/// <summary>Reports the milestones of a game.</summary>
public interface IGameAnalytics
{
    void HandleGameEvent(GameEvent gameEvent);
}
