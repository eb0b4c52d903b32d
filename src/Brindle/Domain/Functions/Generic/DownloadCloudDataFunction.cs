/*
 * Fetches the player's server data in parallel and tells by one result whether the main downloads
 * succeeded. The fetched values are dropped here; callers get only the OperationResult. League and
 * tournament are optional: they run through Try, so their failure is logged yet leaves the result
 * a success.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDownloadCloudDataFunction"/>
public sealed class DownloadCloudDataFunction(
    IShopRepository shop,
    ITournamentsRepository tournaments,
    ILeaderboardRepository leaderboard,
    IGameStatisticsRepository statistics,
    IMiniGamesRepository miniGames,
    ILeaguesRepository leagues) : IDownloadCloudDataFunction
{
    public DownloadCloudDataFunction() : this(
        new ShopRepository(),
        new TournamentsRepository(),
        new LeaderboardRepository(),
        new GameStatisticsRepository(),
        new MiniGamesRepository(),
        new LeaguesRepository())
    {
    }

    public async Task<OperationResult> Execute()
    {
        try
        {
            // The first four are not wrapped, so a failure in one of them gives Error. The await
            // rethrows a single exception, so the log names one failure even when several
            // downloads failed.
            await Task.WhenAll(
                miniGames.GetMiniGames(LoadingMode.Remote),
                shop.GetShopItems(LoadingMode.Remote, ShopItemGroup.Undefined),
                leaderboard.GetLeaderboardPlayers(LoadingMode.Remote),
                statistics.GetGameStatistics(LoadingMode.Remote, null),
                Try(DownloadLeague),
                Try(DownloadTournament));
            return OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.Warning($"Not everything came from the server: {exception.Message}");
            return OperationResult.Error;
        }
    }

    private static async Task Try(Func<Task> download)
    {
        try
        {
            await download();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async Task DownloadLeague()
    {
        // The results need the id, group and season from the info, so the two calls run in order;
        // a null info ends the step quietly.
        if (await leagues.GetPlayerLeagueInfo(LoadingMode.Remote) is { } league)
            await leagues.GetPlayerLeagueResults(league.Id, league.GroupId, league.Season, LoadingMode.Remote);
    }

    private async Task DownloadTournament()
    {
        if (await tournaments.GetPlayerTournamentInfo(LoadingMode.Remote, TournamentClass.League) is { } info)
            await tournaments.GetTournamentPlayers(LoadingMode.Remote, info.Tournament.Id);
    }
}
