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
    private readonly IDatabase _database = database;
    private readonly IClientGateway _clientGateway = clientGateway;
    private readonly ILocalGamesSavesRepository _localGamesSavesRepository = localGamesSavesRepository;
    private readonly IGamesResultsRepository _gamesResultsRepository = gamesResultsRepository;
    private readonly IApplyGameStatisticsToUserUseCase _applyGameStatisticsToUserUseCase = applyGameStatisticsToUserUseCase;
    private readonly IPushUserGameStatisticsUseCase _pushUserGameStatisticsUseCase = pushUserGameStatisticsUseCase;
    private readonly IResetUserGameStatisticsUseCase _resetUserGameStatisticsUseCase = resetUserGameStatisticsUseCase;

    public GameSave? GetGameSave(string saveId) =>
        _localGamesSavesRepository.GetLocalGameSave(_clientGateway.GetUserId(), saveId) is { } row
        && LocalGameSaveAuthenticator.IsAuthentic(row)
            ? row.GameSave
            : null;

    public void SaveGame(string saveId, string gameId, string data)
    {
        var now = UnixTime.GetUnixTimestamp();
        var save = new GameSave(_clientGateway.GetUserId(), saveId, gameId, data, now, now);
        _localGamesSavesRepository.AddOrUpdateGameSave(
            new LocalGameSave(save, LocalGameSaveAuthenticator.CreateToken(save)));
    }

    public void DeleteGameSave(string saveId) =>
        _localGamesSavesRepository.RemoveGameSave(_clientGateway.GetUserId(), saveId);

    public void SaveGameResult(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics)
    {
        if (gameId == GameId.Summary)
            throw new GamesSummaryEditException();

        _gamesResultsRepository.CreateGameResult(
            new GameResultRawData(_clientGateway.GetUserId(), gameId, gameStatistics));
    }

    public void ClearGameResults() => _gamesResultsRepository.DeleteGameResults(_clientGateway.GetUserId());

    public void ClearGameResults(DateTime deprecationDate) =>
        _gamesResultsRepository.DeleteGameResults(_clientGateway.GetUserId(), deprecationDate);

    public void SaveGameStatistics(string gameId, IReadOnlyList<GamePropertyValue>? gameStatistics)
    {
        if (gameId == GameId.Summary)
            throw new ArgumentException($"You can not edit {gameId} directly!");

        if (gameStatistics is not { Count: > 0 })
        {
            NBLog.LogPublicWarning("Game statistics are empty; ignore method call;");
            return;
        }

        var userId = _clientGateway.GetUserId();
        // Together, so that the totals agree with the games even when the game ends in between.
        _database.InTransaction(() =>
        {
            _applyGameStatisticsToUserUseCase.Execute(new(userId, gameId, gameStatistics));
            _applyGameStatisticsToUserUseCase.Execute(new(userId, GameId.Summary, gameStatistics));
        });
        _ = _pushUserGameStatisticsUseCase.Execute(new UserIdArgument(userId));
    }

    public void ResetGameStatistics()
    {
        var user = new UserIdArgument(_clientGateway.GetUserId());
        _resetUserGameStatisticsUseCase.Execute(user);
        _ = _pushUserGameStatisticsUseCase.Execute(user);
    }
}
