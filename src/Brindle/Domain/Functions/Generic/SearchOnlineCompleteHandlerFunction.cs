/*
 * Logs how an online search ended. Success and failure share one event name and differ only in the
 * Success argument, a boolean, next to the game type as text.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISearchOnlineCompleteHandlerFunction"/>
public sealed class SearchOnlineCompleteHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : ISearchOnlineCompleteHandlerFunction
{
    public static SearchOnlineCompleteHandlerFunction Default => new(BrindleEvents.OnlineSearchComplete, new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool success) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Success] = success, [BrindleEvents.Args.GameType] = gameType.ToString() });
}
