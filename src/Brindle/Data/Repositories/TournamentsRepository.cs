/*
 * Registers the player for tournaments and keeps tournaments, awards and participants in the local
 * database. GetPlayerTournamentInfo refreshes all tournaments at once and then picks one by class,
 * while GetTournamentPlayers refreshes the participants of a single tournament. Both read the
 * database after the optional request, so a reply without a result leaves the stored data in use.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class TournamentsRepository : ITournamentsRepository
{
    /// <summary>
    /// A refusal by the server and an exception both come back as false; only the exception is
    /// logged.
    /// </summary>
    public async Task<bool> RegisterPlayerInTournaments()
    {
        try
        {
            return (await BrindleCloudServices.GroupedLeaderboards.RegisterUser().Send()).IsSuccess;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return false;
        }
    }

    public async Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass)
    {
        if (loadingMode == LoadingMode.Remote && await BrindleCloudServices.GroupedLeaderboards.GetLeaderboards().Send() is { Result: { } tournaments })
            Save(tournaments);

        // Null means that no tournament of this class is stored, which can also be the case after
        // a successful load.
        if (CommonDatabase.Tournaments.SelectTournamentByClass(CloudNames.TournamentClassQueryMapper.Map(tournamentClass)) is not { } tournament)
            return null;

        var playerId = ClientData.PlayerId;
        return PlayerTournamentInfoMapper.Map(
            tournament,
            CommonDatabase.TournamentAwards.SelectAwards(tournament.Id),
            CommonDatabase.TournamentPlayers.SelectTournamentPlayer(tournament.Id, playerId),
            playerId);
    }

    public async Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId)
    {
        if (loadingMode == LoadingMode.Remote)
        {
            // The result is asked for once with the maximum limit, so the stored list holds no
            // more players than one answer brings.
            var form = new GetGroupedLeaderboardResultForm(tournamentId, BrindleCloudServices.MaxAllowedLimit);
            if (await BrindleCloudServices.GroupedLeaderboards.GetResult(form).Send() is { Result.Players: { } players })
                SavePlayers(players, tournamentId);
        }

        var playerId = ClientData.PlayerId;
        return CommonDatabase.TournamentPlayers.SelectTournamentPlayers(tournamentId)
            .ConvertAll(entry => TournamentPlayerMapper.Map(entry, playerId));
    }

    private static void Save(IReadOnlyList<GroupedLeaderboardData> tournaments) => CacheWriter.Write(() =>
    {
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        // The order matters: the table is emptied, the valid tournaments are inserted, and only
        // then are rows of forgotten tournaments cleared. With A and B stored and B and C in the
        // answer, the last two calls are there for what belongs to A. Run before the inserts, they
        // would find no tournament to keep rows for.
        CommonDatabase.Tournaments.Delete();
        foreach (var tournament in tournaments.Where(static tournament => tournament.IsValid))
            Save(tournament);
        CommonDatabase.TournamentPlayers.DeleteOfForgottenTournaments();
        CommonDatabase.TournamentAwards.DeleteOfForgottenTournaments();
    });

    /// <summary>
    /// Opens no write of its own, so it has to be called from within CacheWriter.Write, as the
    /// overload for the whole list does.
    /// </summary>
    private static void Save(GroupedLeaderboardData tournament)
    {
        CommonDatabase.Tournaments.InsertTournament(TournamentEntryMapper.Map(tournament));
        // The player's own row follows the answer in both directions: it is written while the
        // player takes part and removed otherwise, so an earlier participation does not show up in
        // PlayerTournamentInfo.
        if (tournament.IsPlayerParticipating)
            CommonDatabase.TournamentPlayers.InsertTournamentPlayer(BaseTournamentPlayerEntryMapper.Map(tournament, ClientData.PlayerId));
        else
            CommonDatabase.TournamentPlayers.DeleteTournamentPlayer(tournament.Id, ClientData.PlayerId);

        // The awards are replaced as a whole; null Awards leave the tournament without any.
        CommonDatabase.TournamentAwards.DeleteAwards(tournament.Id);
        foreach (var award in tournament.Awards ?? [])
        {
            var content = award.Content ?? [];
            CacheWriter.WriteContent(content);
            CommonDatabase.TournamentAwards.InsertAwards(
                content.Select(item => BaseTournamentAwardEntryMapper.Map(item, tournament.Id, award.Place)));
        }
    }

    private static void SavePlayers(IReadOnlyList<GroupedLeaderboardPlayerData> answer, string tournamentId) => CacheWriter.Write(() =>
    {
        // Filtering comes first and is materialised in a list, because the players are walked
        // twice: once for their profiles and once for their places in the tournament. If none is
        // valid, the stored participants are still deleted.
        List<GroupedLeaderboardPlayerData> players = [.. answer.Where(static player => player.IsValid)];
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Players.DeletePlayersInTournament(tournamentId, ClientData.PlayerId);
        CommonDatabase.Players.UpdatePlayers(players.Select(PlayerEntryMapper.Map), ClientData.PlayerId);
        CommonDatabase.TournamentPlayers.DeleteTournamentPlayers(tournamentId);
        CommonDatabase.TournamentPlayers.InsertTournamentPlayers(
            players.Select(player => BaseTournamentPlayerEntryMapper.Map(player, tournamentId)));
    });
}
