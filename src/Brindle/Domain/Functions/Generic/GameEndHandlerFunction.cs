/*
 * Records a finished game in the player's counters and reports it, first as a game end and then as
 * a win or a loss.
 */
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
        new(BrindleEvents.GameEnd, new BrindlePlayerPrefsRepository(), new AnalyticsManager(), new DayTracker());

    public void Execute(BrindleGameId gameType, bool multiplayer, bool won)
    {
        // Raised before the check below, so that the count includes the game just finished.
        playerPrefs.GamesPlayed++;
        analyticsManager.LogRegularEvent(eventName, new()
        {
            [BrindleEvents.Args.Win] = won.ToString(),
            [BrindleEvents.Args.GameType] = gameType.ToString(),
            [BrindleEvents.Args.Multiplayer] = multiplayer,
        });
        // Equality makes this hold only as the count reaches 15: the 15th game on day 7 is
        // reported, but not the 16th, nor a 15th on day 8.
        if (playerPrefs.GamesPlayed == LoyalPlayersGames && dayTracker.GetCurrentNDay() <= LoyalPlayersDays)
            analyticsManager.LogOneTimeEvent(BrindleEvents.E15EndGameBeforeD8);

        if (won)
            playerPrefs.GamesWon++;
        else
            playerPrefs.GamesLost++;
        // The result is told by the event's name here, so Win is not among its arguments.
        analyticsManager.LogRegularEvent(won ? BrindleEvents.GameWin : BrindleEvents.GameLose, new()
        {
            [BrindleEvents.Args.GameType] = gameType.ToString(),
            [BrindleEvents.Args.Multiplayer] = multiplayer,
        });
    }
}
