/*
 * Ties the merging and pushing of SyncedNumbers to one player's statistics in one tournament
 * season. The base classes read, compare and write through the overrides here, which add the
 * tournament and season to each call of the repository.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>What this device's player has reached in a season.</summary>
internal sealed class SeasonNumbers(
    IDatabase database,
    IGamesPropertiesRepository properties,
    ILocalTournamentsPlayersGamesStatisticsRepository statistics,
    string userId,
    string tournamentId,
    string seasonId)
    : StatisticsNumbers(database, properties, userId, $"season/{seasonId}")
{
    /// <summary>
    /// Rows that fail the check are dropped, so a push does not send them and a merge treats them
    /// as unknown.
    /// </summary>
    protected override IEnumerable<(UserGameStatisticsItem Item, bool IsDirty)> ReadAuthenticRows() =>
        statistics.Get(UserId, tournamentId, seasonId)
            .Where(LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic)
            .Select(row => (row.TournamentPlayerGameStatisticsItem.StatisticsItem, row.IsDirty));

    /// <summary>
    /// Null when no authentic agreed row exists; Read then takes an empty value in its place.
    /// </summary>
    protected override PropertyValue? FindAgreedValue(UserGameStatisticsItem item) =>
        statistics.GetAgreed(new(item, tournamentId, seasonId)) is { } agreed
        && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(agreed)
            ? agreed.GamePropertyValue.PropertyValue
            : null;

    /// <summary>
    /// The given flag replaces the one from CreateChanged, so that a value taken from the cloud can
    /// be stored as clean.
    /// </summary>
    protected override void Write(UserGameStatisticsItem item, bool isDirty) => statistics.AddOrUpdate(
        [LocalTournamentPlayerGameStatisticsItem.CreateChanged(new(item, tournamentId, seasonId)) with { IsDirty = isDirty }]);
}
