using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Reports something that happened, which needs no further words.</summary>
/// <param name="olderNames">Under which the same is reported first, as reports of long standing count on them.</param>
public abstract class EventHandlerFunction(string eventName, IAnalyticsManager analyticsManager, params IReadOnlyList<string> olderNames)
{
    public void Execute()
    {
        foreach (var name in olderNames)
            analyticsManager.LogRegularEvent(name);
        analyticsManager.LogRegularEvent(eventName);
    }
}
