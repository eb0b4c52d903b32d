/*
 * Puts together the player's league, its members and the player's own entry among them. The league
 * is fetched first, because its id, group and season are needed to ask for the members.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Http;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class LeaguesModel(ILeaguesRepository leaguesRepository) : ILeaguesModel
{
    private const int NotFound = 404;

    public LeaguesModel() : this(new LeaguesRepository())
    {
    }

    public async Task<PlayerLeagueInfo> GetPlayerLeagueInfo(LoadingMode loadingMode)
    {
        try
        {
            var league = await GetLeague(loadingMode);
            var members = await GetMembers(league, loadingMode);
            // Both parts were loaded in the same mode, and the player's own entry is picked from
            // the member list rather than fetched separately.
            return new(league, members.Find(static member => member.IsMe), members);
        }
        catch (HttpException exception) when (exception.Code == NotFound)
        {
            // A 404 counts as having no league: the stored results are dropped and the default
            // league with no members is returned. Other failures, and a league the repository
            // doesn't know, still throw.
            leaguesRepository.DeleteLeagueResults();
            return new(LeagueInfo.Default, LeaguePlayer.None, []);
        }
    }

    /// <summary>
    /// Here a 404 is not turned into an empty list but reaches the caller.
    /// </summary>
    public async Task<List<LeaguePlayer>> GetPlayerLeagueResults(LoadingMode loadingMode) => await GetMembers(await GetLeague(loadingMode), loadingMode);

    public List<BaseLeagueInfo> GetLeagues() => leaguesRepository.GetLeagues();

    private async Task<LeagueInfo> GetLeague(LoadingMode loadingMode) =>
        await leaguesRepository.GetPlayerLeagueInfo(loadingMode) ?? throw new InvalidOperationException("No league is known yet.");

    private Task<List<LeaguePlayer>> GetMembers(LeagueInfo league, LoadingMode loadingMode) =>
        leaguesRepository.GetPlayerLeagueResults(league.Id, league.GroupId, league.Season, loadingMode);
}
