/*
 * Replaces the stored leaderboard with the server's top and nearby players and serves it from the
 * local database. The list is read after the write, so a local call, or a reply without
 * BestPlayers, gives the rows that were stored before.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class LeaderboardRepository : ILeaderboardRepository
{
    public async Task<List<TournamentPlayer>> GetLeaderboardPlayers(LoadingMode loadingMode)
    {
        if (loadingMode == LoadingMode.Remote && await BrindleCloudServices.Leaderboard.GetLeaderboard().Send() is { Result.BestPlayers: { } best })
            Save(best);

        var playerId = ClientData.PlayerId;
        return CommonDatabase.LeaderboardPlayers.SelectLeaderboardPlayers().ConvertAll(entry => TournamentPlayerMapper.Map(entry, playerId));
    }

    /// <summary>
    /// A null Top or Nearby counts as empty, and players that are not valid are dropped. If nobody
    /// is left, the old leaderboard is still deleted and an empty one remains.
    /// </summary>
    private static void Save(BestPlayersData best) => CacheWriter.Write(() =>
    {
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Players.DeletePlayersInLeaderboard(ClientData.PlayerId);
        CommonDatabase.LeaderboardPlayers.DeleteLeaderboardPlayers();

        // Who is in both lists stands where the second says.
        List<LeaderboardPlayerData> players = [.. (best.Top ?? []).Concat(best.Nearby ?? []).Where(static player => player.IsValid)];
        CommonDatabase.Players.UpdatePlayers(players.Select(PlayerEntryMapper.Map), ClientData.PlayerId);
        CommonDatabase.LeaderboardPlayers.InsertLeaderboardPlayers(players.Select(BaseLeaderboardPlayerEntryMapper.Map));
    });
}
