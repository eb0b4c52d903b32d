using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Reports an event of which nothing needs to be known but the variant.</summary>
public abstract class GameTypeHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
{
    public void Execute(BrindleGameId gameType) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.GameType] = gameType.ToString() });
}
