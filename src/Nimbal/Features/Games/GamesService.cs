/*
 * Handles game saves, results and statistics for the user whom the client gateway names at each
 * call. Saves and results go straight to their repositories, and a save carries a token that is
 * checked when it is read. Statistics go through use cases that change the game's own figures and
 * the summary in one transaction, after which a push starts without being awaited. Callers can
 * also group their own writes in a transaction.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Games.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Users;

namespace Kestrova.Nimbal.Features.Games;

/// <summary>Keeps the saves, results and statistics of this device's player.</summary>
public sealed class GamesService(
    IDatabase database,
    IClientGateway clientGateway,
    ILocalGamesSavesRepository localGamesSavesRepository,
    IGamesResultsRepository gamesResultsRepository,
    IApplyGameStatisticsToUserUseCase applyGameStatisticsToUserUseCase,
    IPushUserGameStatisticsUseCase pushUserGameStatisticsUseCase,
    IResetUserGameStatisticsUseCase resetUserGameStatisticsUseCase) : IGamesService
{
    /// <summary>
    /// A save whose token does not fit is treated like a missing one: both give null.
    /// </summary>
    public GameSave? GetGameSave(string saveId) =>
        localGamesSavesRepository.GetLocalGameSave(clientGateway.GetUserId(), saveId) is { } row
        && LocalGameSaveAuthenticator.IsAuthentic(row)
            ? row.GameSave
            : null;

    public void SaveGame(string saveId, string gameId, string data)
    {
        var now = UnixTime.GetUnixTimestamp();
        var save = new GameSave(clientGateway.GetUserId(), saveId, gameId, data, now, now);
        // The token is made from the finished save, so build the save completely first;
        // GetGameSave checks the row before returning it.
        localGamesSavesRepository.AddOrUpdateGameSave(
            new LocalGameSave(save, LocalGameSaveAuthenticator.CreateToken(save)));
    }

    public void DeleteGameSave(string saveId) =>
        localGamesSavesRepository.RemoveGameSave(clientGateway.GetUserId(), saveId);

    public void SaveGameResult(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics)
    {
        // The summary is no game of its own, so no result may be filed under it.
        if (gameId == GameId.Summary)
            throw new GamesSummaryEditException();

        gamesResultsRepository.CreateGameResult(
            new GameResultRawData(clientGateway.GetUserId(), gameId, gameStatistics));
    }

    public void ClearGameResults() => gamesResultsRepository.DeleteGameResults(clientGateway.GetUserId());

    public void ClearGameResults(DateTime deprecationDate) =>
        gamesResultsRepository.DeleteGameResults(clientGateway.GetUserId(), deprecationDate);

    public void SaveGameStatistics(string gameId, IReadOnlyList<GamePropertyValue>? gameStatistics)
    {
        // Without this check, a call for the summary would apply the same values to it twice
        // below.
        if (gameId == GameId.Summary)
            throw new ArgumentException($"You can not edit {gameId} directly!");

        // The pattern covers null as well as an empty list; either way nothing is stored or
        // pushed.
        if (gameStatistics is not { Count: > 0 })
        {
            NBLog.LogPublicWarning("Game statistics are empty; ignore method call;");
            return;
        }

        var userId = clientGateway.GetUserId();
        // Together, so that the totals agree with the games even when the game ends in between.
        database.InTransaction(() =>
        {
            // The same values are applied twice: statistics for game "a" go once to "a" and once
            // to the summary.
            applyGameStatisticsToUserUseCase.Execute(new(userId, gameId, gameStatistics));
            applyGameStatisticsToUserUseCase.Execute(new(userId, GameId.Summary, gameStatistics));
        });
        // Starts after the transaction has returned, so a failed update pushes nothing.
        pushUserGameStatisticsUseCase.Execute(new UserIdArgument(userId)).Forget();
    }

    public void ResetGameStatistics()
    {
        // The reset runs first, so that the push finds the statistics already reset.
        var user = new UserIdArgument(clientGateway.GetUserId());
        resetUserGameStatisticsUseCase.Execute(user);
        pushUserGameStatisticsUseCase.Execute(user).Forget();
    }

    /// <summary>
    /// The action has to do its work synchronously. An async lambda would return at its first
    /// await, and whatever follows would no longer be covered.
    /// </summary>
    public void StoreTogether(Action store) => database.InTransaction(store);
}
