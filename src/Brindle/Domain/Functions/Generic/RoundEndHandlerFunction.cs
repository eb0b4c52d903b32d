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
        new("round_end", new BrindlePlayerPrefsRepository(), new AppsflyerRepository(), new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool win, bool multiplayer, bool realUser)
    {
        playerPrefs.RoundsPlayed++;
        analyticsManager.LogRegularEvent(eventName, new()
        {
            ["win"] = win.ToString(),
            ["multiplayer"] = multiplayer,
            ["game_type"] = gameType.ToString(),
            ["real_user"] = realUser.ToString(),
        });
        attribution.LogEvent(win ? "round_win" : "round_lose", new() { ["multiplayer"] = multiplayer, ["game_type"] = gameType.ToString() });
    }
}
