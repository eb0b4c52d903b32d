/*
 * Converts league data into its view model through one private method that both public overloads
 * share.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeagueViewModelMapper(ILeagueDivisionNameMapper names, IDivisionImagePathMapper emblems) : ILeagueViewModelMapper
{
    public static ILeagueViewModelMapper Default { get; } = new LeagueViewModelMapper(LeagueDivisionNameMapper.Default, DivisionImagePathMapper.Default);

    /// <summary>
    /// Basic league data has no participation or season end, so false and DateTime.MinValue fill
    /// in. The overload is picked by static type: a LeagueInfo held as BaseLeagueInfo lands here
    /// too.
    /// </summary>
    public LeagueViewModel Map(BaseLeagueInfo league) => Map(league, isPlayerParticipating: false, DateTime.MinValue);

    public LeagueViewModel Map(LeagueInfo league) => Map(league, league.PlayerParticipating, league.SeasonEnd);

    private LeagueViewModel Map(BaseLeagueInfo league, bool isPlayerParticipating, DateTime endDate) =>
        new(league.Id, emblems.Map(league.Division), league.Tier, isPlayerParticipating, endDate, names.Map(league.Division)) { Division = league.Division };
}
