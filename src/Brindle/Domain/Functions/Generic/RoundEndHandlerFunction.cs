/*
 * Counts a finished round, then reports it to analytics and to the attribution service. Analytics
 * gets one event with the result as an argument; attribution gets a different event for each
 * result.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IRoundEndHandlerFunction"/>
/// <param name="attribution">Alone hears who won.</param>
public sealed class RoundEndHandlerFunction(
    string eventName, IBrindlePlayerPrefsRepository playerPrefs, IEventsRepository attribution, IAnalyticsManager analyticsManager) : IRoundEndHandlerFunction
{
    public static RoundEndHandlerFunction Default =>
        new(BrindleEvents.RoundEnd, new BrindlePlayerPrefsRepository(), new AppsflyerRepository(), new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool win, bool multiplayer, bool realUser)
    {
        // PostBrindleAttributionDataFunction later hands this counter to the ads.
        playerPrefs.RoundsPlayed++;
        analyticsManager.LogRegularEvent(eventName, new()
        {
            [BrindleEvents.Args.Win] = win.ToString(),
            [BrindleEvents.Args.Multiplayer] = multiplayer,
            [BrindleEvents.Args.GameType] = gameType.ToString(),
            [BrindleEvents.Args.RealUser] = realUser.ToString(),
        });
        // The result lies in the event name here: a lost round logs RoundLose, while analytics
        // above got Win as the text "False". RealUser goes to analytics alone.
        attribution.LogEvent(win ? BrindleEvents.RoundWin : BrindleEvents.RoundLose, new() { [BrindleEvents.Args.Multiplayer] = multiplayer, [BrindleEvents.Args.GameType] = gameType.ToString() });
    }
}
