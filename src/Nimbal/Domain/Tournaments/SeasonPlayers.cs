/*
 * Builds the local rows with which a player enters a season: the player, one statistics row per
 * game and counted property, and a pending result. Add writes them in one transaction and ignores
 * rows already there, so calling it again fills gaps without resetting progress.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Makes the rows of a player who joins a season. Rows that exist already stay as they are.</summary>
internal sealed class SeasonPlayers(
    IDatabase database,
    IGamesRepository games,
    IGamesPropertiesRepository gamesProperties,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersResultsRepository localResults,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics)
{
    public void Add(
        string userId, string tournamentId, string seasonId, long createdAt, Func<GameProperty, PropertyValue> getStartValue)
    {
        var now = UnixTime.GetUnixTimestamp();
        // Three games and four properties, one of them Ignore, give 3 x 3 = 9 rows. The query is
        // lazy, so getStartValue runs only when the repository reads the rows, inside the
        // transaction.
        var statistics =
            from game in games.GetGames()
            from property in gamesProperties.GetGamesProperties()
            where property.UpdateMethod != GamePropertyUpdateMethod.Ignore
            let item = new UserGameStatisticsItem(userId, game, new(property.Id, getStartValue(property)))
            select LocalTournamentPlayerGameStatisticsItem.CreateChanged(new(item, tournamentId, seasonId));
        // createdAt comes from the caller and may differ from now, which also serves as JoinedAt
        // below.
        var result = new TournamentPlayerResult(
            userId, tournamentId, seasonId, TournamentPlayerResultState.Pending, createdAt, now);

        database.InTransaction(() =>
        {
            localPlayers.AddOrIgnoreLocalTournamentPlayer(new(userId, tournamentId, seasonId, JoinedAt: now, IsDirty: true));
            localStatistics.AddOrIgnore(statistics);
            localResults.AddOrIgnore(
                [new(result, LocalTournamentPlayerResultAuthenticator.CreateToken(result), IsDirty: true)]);
        });
    }
}
