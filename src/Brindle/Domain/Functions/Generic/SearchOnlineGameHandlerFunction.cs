/*
 * Ties the start of an online search to GameTypeHandlerFunction under the OnlineSearchStart event;
 * its end is reported by the cancel and complete handlers.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISearchOnlineGameHandlerFunction"/>
public sealed class SearchOnlineGameHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : GameTypeHandlerFunction(eventName, analyticsManager), ISearchOnlineGameHandlerFunction
{
    public static SearchOnlineGameHandlerFunction Default => new(BrindleEvents.OnlineSearchStart, new AnalyticsManager());
}
