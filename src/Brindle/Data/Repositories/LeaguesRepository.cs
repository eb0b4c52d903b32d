/*
 * Keeps the player's league, its awards and the standings of the league group in the local
 * database. The two remote loads each have their own Save overload, one for the score and one for
 * the standings, and both methods then read the database whether or not the request succeeded.
 * GetLeagues needs neither server nor database, since it computes the list from the number of
 * divisions.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class LeaguesRepository : ILeaguesRepository
{
    private const int LeaguesPerDivision = 3;

    public async Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode)
    {
        // Both a success flag and a result are required before anything is overwritten; otherwise
        // the league stored earlier is returned, or null if there is none.
        if (loadingMode == LoadingMode.Remote && await BrindleCloudServices.Leagues.GetScore().Send() is { IsSuccess: true, Result: { } score })
            Save(score);

        return CommonDatabase.Leagues.SelectLeague(ClientData.PlayerId) is { } league
            ? LeagueInfoMapper.Map(league, CommonDatabase.LeagueAwards.SelectAwards(league.Id))
            : null;
    }

    /// <summary>
    /// The league, group and season only shape the request. The read is given just the player's id,
    /// so a local call returns the standings stored by an earlier load, whichever ids are passed.
    /// </summary>
    public async Task<List<LeaguePlayer>> GetPlayerLeagueResults(string leagueId, string groupId, int season, LoadingMode loadingMode)
    {
        if (loadingMode == LoadingMode.Remote)
        {
            if (await BrindleCloudServices.Leagues.GetResult(new(groupId, season, leagueId)).Send() is { IsSuccess: true, Result: { } standings })
                Save(standings);
            else
                Log.PublicWarning("ILeaguesRepository.GetPlayerLeagueResults fails!");
        }

        var playerId = ClientData.PlayerId;
        return CommonDatabase.LeaguePlayers.SelectLeaguePlayers(playerId).ConvertAll(entry => LeaguePlayerMapper.Map(entry, playerId));
    }

    public List<BaseLeagueInfo> GetLeagues()
    {
        // Undefined is no division.
        var count = LeaguesPerDivision * (Enum.GetValues<DivisionType>().Length - 1);
        // The index serves as id and order, and both mappers derive tier and division from it. If
        // DivisionType had four values, count would be 3 * (4 - 1) = 9, with ids from "0" to "8".
        return [.. Enumerable.Range(0, count).Select(static index => new BaseLeagueInfo(
            $"{index}", index, LeagueTierMapper.Map(index), DivisionTypeMapper.Map(index)))];
    }

    public void DeleteLeagueResults() => CacheWriter.Write(CommonDatabase.LeaguePlayers.DeletePlayers);

    private static void Save(LeagueScoreData score) => CacheWriter.Write(() =>
    {
        var playerId = ClientData.PlayerId;
        CommonDatabase.Players.InsertOrIgnore(playerId, ClientData.UserId);
        CommonDatabase.Players.UpdateLeague(playerId, score.LeagueId);
        CommonDatabase.Leagues.InsertLeague(LeagueEntryMapper.Map(score), replace: true);
        // The awards are inserted anew below, so the old ones go first; a score without
        // LeagueDetails leaves the league with no awards.
        CommonDatabase.LeagueAwards.DeleteAwards(score.LeagueId);
        // Without this, a player who has left would still stand in the stored results. For a
        // participating player nothing is inserted here, as the standings come with
        // GetPlayerLeagueResults.
        if (!score.IsPlayerParticipating)
            CommonDatabase.LeaguePlayers.DeleteLeaguePlayer(score.LeagueId, playerId);

        foreach (var award in score.LeagueDetails?.Awards ?? [])
        {
            var content = award.Content ?? [];
            CacheWriter.WriteContent(content);
            CommonDatabase.LeagueAwards.InsertAwards(content.Select(item => BaseLeagueAwardEntryMapper.Map(item, score.LeagueId, award.Place)));
        }
    });

    private static void Save(LeagueResultData standings) => CacheWriter.Write(() =>
    {
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Players.DeletePlayersInLeagues(ClientData.PlayerId);
        CommonDatabase.LeaguePlayers.DeletePlayers();

        // Null Results count as empty: the stored standings are already deleted by now, so none
        // remain.
        List<LeaguePlayerResultData> players = [.. (standings.Results ?? []).Where(static player => player.IsValid)];
        CommonDatabase.Players.UpdatePlayers(players.Select(player => PlayerEntryMapper.Map(player, standings.LeagueId)), ClientData.PlayerId);
        CommonDatabase.LeaguePlayers.InsertLeaguePlayers(
            players.Select(player => BaseLeaguePlayerEntryMapper.Map(player, standings.LeagueId, standings.GroupId)));
    });
}
