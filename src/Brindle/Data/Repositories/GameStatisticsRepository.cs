/*
 * Sends finished games to the server and serves a player's statistics from the local database.
 * PostGameResult puts each result into UnsentResults and then flushes that store, and a remote
 * load of this device's player flushes it again before asking for statistics. The answer is
 * written to the cache and the return value is read back from the database, so a reply without
 * statistics leaves the caller with the rows stored earlier.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class GameStatisticsRepository : IGameStatisticsRepository
{
    public async Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId)
    {
        var isMine = string.IsNullOrEmpty(playerId);
        if (loadingMode == LoadingMode.Remote)
        {
            // What the server does not know yet would be missing from its answer.
            if (isMine && await SendResults())
                new BalanceRepository().RefreshPlayerBalance();
            if (await BrindleCloudServices.Users.GetStats(new(playerId)).Send() is { Result.Stats: { } statistics })
                SavePlayerStatistics(playerId, statistics);
        }

        return CommonDatabase.Statistics.SelectPlayerStatistics(isMine ? ClientData.PlayerId : playerId!).ConvertAll(GameStatisticsMapper.Map);
    }

    /// <remarks>A result that does not arrive is sent again with the next one, or when the statistics are loaded.</remarks>
    public async Task<bool> PostGameResult(GameResult gameResult, string? paymentId = null)
    {
        // The cast drops the fraction of a second: a game of 59.9 seconds is sent as 59.
        var form = new SendGameResultForm(
            CloudBrindleGameIdMapper.Map(gameResult.PlayedGame),
            gameResult.TotalRouns,
            gameResult.RoundsWon,
            (int)gameResult.GameDuration.TotalSeconds,
            gameResult.IsWin,
            gameResult.FinalGameScore,
            gameResult.OpponentFirebasePlayerId)
        {
            PlayerId = ClientData.PlayerId,
            PaymentId = paymentId,
        };
        UnsentResults.Add(form);
        return await SendResults();
    }

    /// <summary>
    /// An exception becomes false here, so a failed delivery neither breaks the load of statistics
    /// that follows nor reaches whoever posts a result. In GetGameStatistics, false also means that
    /// the balance is not refreshed.
    /// </summary>
    private static async Task<bool> SendResults()
    {
        try
        {
            return await UnsentResults.Send();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return false;
        }
    }

    private static void SavePlayerStatistics(string? playerId, IReadOnlyList<GameStatisticsData> statistics) => CacheWriter.Write(() =>
    {
        // The id is null or empty for this device's player, the only case in which a player row is
        // ensured before the statistics are stored under that id.
        var id = playerId;
        if (string.IsNullOrEmpty(id))
        {
            id = ClientData.PlayerId;
            CommonDatabase.Players.InsertOrIgnore(id, ClientData.UserId);
        }

        CommonDatabase.Statistics.InsertPlayerStatistics(statistics.Select(item => StatisticsEntryMapper.Map(item, id)));
    });
}
