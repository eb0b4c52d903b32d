/*
 * Lays a table for a game against a bot without a server search. Start registers the player, draws
 * a bot, opens an offline room, seats the bot, closes the room and starts the game, in that order.
 * The task it returns ends once the game runs, or fails if a step does. The start of the game is
 * reported from here through GameReports.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions.Game;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IBotMatch"/>
public sealed class BotMatch(
    IGameRepository gameRepository,
    IBrindleConfigRepository configRepository,
    IBrindleSettingsRepository settingsRepository,
    IRegisterBrindlePlayerFunction registerPlayer,
    GameReports reports) : IBotMatch
{
    private const int FastGameDivisor = 10;

    /// <summary>
    /// Starts out completed, so that the first Start lays a table.
    /// </summary>
    private Task _start = Task.CompletedTask;

    public BotMatch() : this(
        new GameRepository(),
        new BrindleConfigRepository(),
        new BrindleSettingsRepository(),
        new RegisterBrindlePlayerFunction(),
        new GameReports(new GameRepository()))
    {
    }

    /// <summary>
    /// While a table is being laid, a further call gets the same task and its game is ignored. A
    /// failed task counts as completed, so Start can be tried again.
    /// </summary>
    public Task Start(BrindleGameId game) => _start.IsCompleted ? _start = LayTable(game) : _start;

    private async Task LayTable(BrindleGameId game)
    {
        await registerPlayer.Execute(LoadingMode.Local);
        var bot = await gameRepository.GetRandomBot();

        var id = GameIdConverter.ToGameId(game);
        var maxScore = GetMaxScore(game);
        // Drops whatever connection is left from before, so the new room starts on a fresh one.
        gameRepository.Disconnect();
        gameRepository.Connect();
        await gameRepository.CreateRoom(false, BrindleRoomProperties.Matchmaking(id, gameRepository.RoomVersion(), maxScore), "");
        gameRepository.AddBotPlayer(bot);
        // Closed only after the bot has its seat.
        gameRepository.SetRoomClosed(true);

        // The table's screen opens on a running game, so its beginning is reported here.
        using var start = gameRepository.OnGameEvent().Filter(static gameEvent => gameEvent.Id == GameEventId.GameStart)
            .Subscribe(gameEvent => reports.Report(gameEvent.Id, gameEvent.DataSnapshot!, ""));
        // The subscription above must already stand here, and it ends with this method, so only a
        // start raised by these calls is reported.
        Require(gameRepository.CreateGame(id, maxScore));
        Require(gameRepository.StartGame());
    }

    /// <summary>
    /// Fast mode divides the winning score by 10: 100 becomes 10.
    /// </summary>
    private int GetMaxScore(BrindleGameId game) =>
        configRepository.GetGameWinScore(game) / (settingsRepository.FastGameMode().Get().Value == OptionState.Enabled ? FastGameDivisor : 1);

    /// <summary>
    /// Turns an error code into an exception, which reaches the caller through the task of Start.
    /// </summary>
    private static void Require(ErrorVariant error)
    {
        if (error != ErrorVariant.None)
            throw new InvalidOperationException($"The game can't start: {error}");
    }
}
