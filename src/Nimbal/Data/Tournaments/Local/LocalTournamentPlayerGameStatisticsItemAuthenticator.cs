/*
 * Derives a token for a season statistic from its ids and value, and checks a stored token against
 * the same source. Signing and checking both go through GetSource, so the two cannot drift apart.
 */
using System.Globalization;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>What is signed of a season statistic.</summary>
public readonly record struct LocalTournamentPlayerGameStatisticsItemTokenSource(
    string TournamentId, string TournamentSeasonId, string GameId, string GamePropertyId, PropertyValue PropertyValue)
{
    /// <summary>
    /// Invariant formatting keeps the text the same under any device language: 1.5 gives "1.5" and
    /// not "1,5". Changing the order or the separators changes the text of every statistic.
    /// </summary>
    public override string ToString() => string.Create(
        CultureInfo.InvariantCulture,
        $"{TournamentId}-{TournamentSeasonId}-{GameId}-{GamePropertyId}-{PropertyValue.Value}");
}

/// <summary>Signs season statistics and tells whether one was changed by hand.</summary>
public static class LocalTournamentPlayerGameStatisticsItemAuthenticator
{
    public static string CreateToken(TournamentPlayerGameStatisticsItem statisticsItem) =>
        Identifier.CreateToken(GetSource(statisticsItem));

    /// <summary>
    /// Builds the source from the row's present values, so a value altered after signing is held
    /// against a token made for the old one.
    /// </summary>
    public static bool IsAuthentic(LocalTournamentPlayerGameStatisticsItem statisticsItem) =>
        Identifier.IsTokenValid(statisticsItem.Token, GetSource(statisticsItem.TournamentPlayerGameStatisticsItem));

    private static LocalTournamentPlayerGameStatisticsItemTokenSource GetSource(TournamentPlayerGameStatisticsItem item) => new(
        item.TournamentId,
        item.TournamentSeasonId,
        item.StatisticsItem.GameId,
        item.StatisticsItem.GamePropertyValue.GamePropertyId,
        item.StatisticsItem.GamePropertyValue.PropertyValue);
}
