/*
 * Applies a game's report to the stored statistics of one player in one season. Execute checks
 * that the player belongs to the season, loads the property definitions and that game's authentic
 * rows, works out new values in memory and stores them together at the end. It sends nothing to
 * the cloud itself.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>What a game reported, and whose statistics of which season it changes.</summary>
public readonly record struct ApplyTournamentGameStatisticsUseCaseArgs(
    string UserId, string TournamentId, string TournamentSeasonId, string GameId, IReadOnlyList<GamePropertyValue> GameStatistics);

/// <summary>Adds what a game reported to a player's season, each property in its own way.</summary>
public interface IApplyTournamentGameStatisticsUseCase : ICommand<int, ApplyTournamentGameStatisticsUseCaseArgs>;

/// <inheritdoc cref="IApplyTournamentGameStatisticsUseCase"/>
public sealed class ApplyTournamentGameStatisticsUseCase(
    IGamesPropertiesRepository gamesProperties,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics)
    : IApplyTournamentGameStatisticsUseCase
{
    public int Execute(ApplyTournamentGameStatisticsUseCaseArgs args)
    {
        var (userId, tournamentId, seasonId, gameId, deltas) = args;
        // Checked first, so that no statistics are stored for somebody who is not in the season.
        if (!localPlayers.Contains(tournamentId, seasonId, userId))
        {
            throw new InvalidOperationException(
                $"There are no tournament player profile with user_id '{userId}' and tournament_id '{tournamentId}' and season_id '{seasonId}'");
        }

        var properties = gamesProperties.GetGamesProperties().ToDictionary(property => property.Id);
        // The filter by game has to come before the dictionary, whose key is the property id
        // alone: the same property in two games would be a duplicate key and throw. A row that
        // fails the check is treated as absent.
        var rows = localStatistics.Get(userId, tournamentId, seasonId)
            .Where(row => row.GameId == gameId && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(row))
            .ToDictionary(row => row.GamePropertyValue.GamePropertyId, row => row.GamePropertyValue.PropertyValue);
        List<LocalTournamentPlayerGameStatisticsItem> changes = [];
        foreach (var (propertyId, delta) in deltas)
        {
            // An unknown property is logged and skipped; the rest of the report still counts.
            if (!properties.TryGetValue(propertyId, out var property))
            {
                NBLog.LogPublicWarning($"Edit statistics: property {propertyId} is not exists!");
            }
            else if (property.UpdateMethod == GamePropertyUpdateMethod.Ignore)
            {
                NBLog.LogMessage($"Edit statistics: property {propertyId}: {property} ignored.");
            }
            else
            {
                // For a Sum property, a stored 40 and a reported 5 give 45; without a stored row
                // the reported 5 is taken as it is.
                var value = rows.TryGetValue(propertyId, out var stored)
                    ? PropertyValueEditor.Update(stored, delta, property.UpdateMethod)
                    : delta;
                var item = new UserGameStatisticsItem(userId, gameId, new(propertyId, value));
                changes.Add(LocalTournamentPlayerGameStatisticsItem.CreateChanged(new(item, tournamentId, seasonId)));
            }
        }

        // Written only after the loop, so an exception while values are worked out leaves the
        // stored statistics untouched.
        localStatistics.AddOrUpdate(changes);
        return 0;
    }
}
