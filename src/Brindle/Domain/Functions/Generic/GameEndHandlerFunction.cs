using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameEndHandlerFunction"/>
public sealed class GameEndHandlerFunction(
    string eventName, IPlayerPrefsRepository playerPrefs, IAnalyticsManager analyticsManager, IDayTracker dayTracker) : IGameEndHandlerFunction
{
    private const int LoyalPlayersGames = 15;
    private const int LoyalPlayersDays = 7;

    public static GameEndHandlerFunction Default =>
        new("game_end", new BrindlePlayerPrefsRepository(), new AnalyticsManager(), new DayTracker());

    public void Execute(BrindleGameId gameType, bool multiplayer, bool won)
    {
        playerPrefs.GamesPlayed++;
        analyticsManager.LogRegularEvent(eventName, new()
        {
            ["win"] = won.ToString(),
            ["game_type"] = gameType.ToString(),
            ["multiplayer"] = multiplayer,
        });
        if (playerPrefs.GamesPlayed == LoyalPlayersGames && dayTracker.GetCurrentNDay() <= LoyalPlayersDays)
            analyticsManager.LogOneTimeEvent("15EndGame_BeforeD8");

        if (won)
            playerPrefs.GamesWon++;
        else
            playerPrefs.GamesLost++;
        analyticsManager.LogRegularEvent(won ? "game_win" : "game_lose", new()
        {
            ["game_type"] = gameType.ToString(),
            ["multiplayer"] = multiplayer,
        });
    }
}
