using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISearchOnlineCompleteHandlerFunction"/>
public sealed class SearchOnlineCompleteHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : ISearchOnlineCompleteHandlerFunction
{
    public static SearchOnlineCompleteHandlerFunction Default => new("online_search_complete", new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool success) =>
        analyticsManager.LogRegularEvent(eventName, new() { ["success"] = success, ["game_type"] = gameType.ToString() });
}
