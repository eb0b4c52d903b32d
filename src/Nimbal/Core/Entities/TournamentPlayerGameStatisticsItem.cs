namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One statistic of a player in one season.</summary>
public readonly record struct TournamentPlayerGameStatisticsItem(
    UserGameStatisticsItem StatisticsItem, string TournamentId, string TournamentSeasonId);
