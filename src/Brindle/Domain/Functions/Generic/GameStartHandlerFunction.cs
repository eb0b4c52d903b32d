/*
 * Counts a started game and reports it with its variant and whether it is multiplayer.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameStartHandlerFunction"/>
public sealed class GameStartHandlerFunction(string eventName, IPlayerPrefsRepository playerPrefs, IAnalyticsManager analyticsManager)
    : IGameStartHandlerFunction
{
    public static GameStartHandlerFunction Default => new(BrindleEvents.GameStart, new BrindlePlayerPrefsRepository(), new AnalyticsManager());

    public void Execute(BrindleGameId gameType, bool multiplayer)
    {
        // CheckGameScoreMultiplierAvailabilityFunction compares this counter with its limit, so a
        // second call for the same game would bring the multiplier closer by one game too many.
        playerPrefs.GamesStarted++;
        analyticsManager.LogRegularEvent(eventName, new()
        {
            [BrindleEvents.Args.GameType] = gameType.ToString(),
            [BrindleEvents.Args.IsNewGame] = true,
            [BrindleEvents.Args.Multiplayer] = multiplayer,
        });
    }
}
