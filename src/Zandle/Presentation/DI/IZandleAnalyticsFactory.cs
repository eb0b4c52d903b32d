using Kestrova.Zandle.Domain.Interactors.Analytics;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the listeners that report what happens in the game, a new one on each call.</summary>
public interface IZandleAnalyticsFactory
{
    IGameAnalytics CreateGameAnalytics();

    ITutorialAnalytics CreateTutorialAnalytics();
}
