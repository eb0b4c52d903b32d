/*
 * Reports the opening of the leaderboard fragment three times per call, in this order:
 * TournamensOpen, LeaderboardOpen, then the name given to the constructor.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILeaderboardFragmentOpenHandlerFunction"/>
public sealed class LeaderboardFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager, BrindleEvents.TournamensOpen, BrindleEvents.LeaderboardOpen), ILeaderboardFragmentOpenHandlerFunction
{
    public static LeaderboardFragmentOpenHandlerFunction Default => new(BrindleEvents.LeaderboardFragmentOpen, new AnalyticsManager());
}
