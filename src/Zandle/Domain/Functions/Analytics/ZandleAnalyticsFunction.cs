/*
 * Gives the game's reports their own event names and a shared way to name the game type.
 */
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>The base of the reports that only this game makes.</summary>
public abstract class ZandleAnalyticsFunction(AnalyticsServices services) : AnalyticsFunction(services)
{
    /// <summary>
    /// Hides the base property with a narrower type; an events repository of another type fails the
    /// cast on construction.
    /// </summary>
    protected new IZandleAnalyticsEventsRepository AnalyticsEventsRepository { get; } = (IZandleAnalyticsEventsRepository)services.Events;

    protected string GameType(bool dailyChallengeGame) =>
        dailyChallengeGame ? AnalyticsEventsRepository.GetDailyChallengeGameName() : AnalyticsEventsRepository.GetClassicGameName();
}
