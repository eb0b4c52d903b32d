/*
 * Lists the leagues with the player's standing in each, in the order received.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerLeagueOverviewViewModelMapper(ILeagueDivisionNameMapper names, IDivisionImagePathMapper emblems) : IPlayerLeagueOverviewViewModelMapper
{
    public static IPlayerLeagueOverviewViewModelMapper Default { get; } =
        new PlayerLeagueOverviewViewModelMapper(LeagueDivisionNameMapper.Default, DivisionImagePathMapper.Default);

    /// <summary>
    /// The comparison is from the listed league's side: with active index 3, league 2 is Completed,
    /// 3 is Active and 4 is Locked.
    /// </summary>
    public static PlayerLeagueState GetPlayerLeagueState(int leagueIndex, int activeLeagueIndex) => leagueIndex.CompareTo(activeLeagueIndex) switch
    {
        0 => PlayerLeagueState.Active,
        < 0 => PlayerLeagueState.Completed,
        > 0 => PlayerLeagueState.Locked,
    };

    /// <summary>
    /// Division is set beside the mapped name, so a view can build a localized title from it and
    /// the tier through LeagueTitle.
    /// </summary>
    public List<PlayerLeagueOverviewViewModel> Map(List<BaseLeagueInfo> leagues, PlayerLeagueInfo playerLeague) => leagues.ConvertAll(league =>
        new PlayerLeagueOverviewViewModel(
            GetPlayerLeagueState(league.Index, playerLeague.League.Index), emblems.Map(league.Division), names.Map(league.Division), league.Tier)
        {
            Division = league.Division,
        });
}
