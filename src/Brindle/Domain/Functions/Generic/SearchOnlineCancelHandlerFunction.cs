/*
 * Ties the cancelled online search to GameTypeHandlerFunction under the OnlineSearchCancel event;
 * stopping the search itself is not done here.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISearchOnlineCancelHandlerFunction"/>
public sealed class SearchOnlineCancelHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : GameTypeHandlerFunction(eventName, analyticsManager), ISearchOnlineCancelHandlerFunction
{
    public static SearchOnlineCancelHandlerFunction Default => new(BrindleEvents.OnlineSearchCancel, new AnalyticsManager());
}
