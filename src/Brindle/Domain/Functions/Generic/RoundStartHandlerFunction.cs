/*
 * Logs the start of a round with its mode and game type; the mode stays a boolean, the type is
 * sent as text. The round counter rises only in RoundEndHandlerFunction.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IRoundStartHandlerFunction"/>
public sealed class RoundStartHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IRoundStartHandlerFunction
{
    public static RoundStartHandlerFunction Default => new(BrindleEvents.RoundStart, new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool multiplayer) =>
        analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.Multiplayer] = multiplayer, [BrindleEvents.Args.GameType] = gameType.ToString() });
}
