/*
 * Makes up players and enters them in a season on this device. For each one, Execute generates an
 * id, a name and an avatar, stores the user, and then has SeasonPlayers add the season's data,
 * with CreateRandomValue as the source of property values.
 */
using System.Numerics;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Users;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>How many players are made up for which season.</summary>
public readonly record struct AddTestPlayersToTournamentUseCaseArgs(
    string TournamentId, string TournamentSeasonId, int Amount);

/// <summary>Fills this device's leaderboards with made-up players.</summary>
public interface IAddTestPlayersToTournamentUseCase : IAsyncCommand<bool, AddTestPlayersToTournamentUseCaseArgs>;

/// <inheritdoc cref="IAddTestPlayersToTournamentUseCase"/>
public sealed class AddTestPlayersToTournamentUseCase(
    IDatabase database,
    IUsersAttributesGeneratorGateway usersAttributesGenerator,
    IGamesRepository games,
    ILocalUsersRepository localUsers,
    IGamesPropertiesRepository gamesProperties,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersResultsRepository localResults,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics)
    : IAddTestPlayersToTournamentUseCase
{
    /// <summary>
    /// Exclusive upper bound: values run from 0 to 9999.
    /// </summary>
    private const int ValuesEnd = 10_000;

    private readonly SeasonPlayers _seasonPlayers =
        new(database, games, gamesProperties, localPlayers, localResults, localStatistics);

    public async Task<bool> Execute(AddTestPlayersToTournamentUseCaseArgs args)
    {
        // An amount of zero or less adds nobody and still answers true.
        for (var i = 0; i < args.Amount; i++)
        {
            var userId = Identifier.CreateId();
            var name = await usersAttributesGenerator.GetRandomUserName();
            var avatar = await usersAttributesGenerator.GetRandomUserAvatar();
            // The user is stored before the season's rows that refer to the same id.
            localUsers.CreateLocalUser(new(userId, name, avatar, usersAttributesGenerator.GetCultureCountryCode()));
            // The method itself is handed over, so that a value can be made to fit each property
            // it is called with.
            _seasonPlayers.Add(userId, args.TournamentId, args.TournamentSeasonId, createdAt: 0, CreateRandomValue);
        }

        return true;
    }

    private static PropertyValue CreateRandomValue(GameProperty property)
    {
        var value = Random.Shared.Next(ValuesEnd);
        // The casts decide the type that is stored: 4321 becomes a long, a BigInteger, a double or
        // the text "4321", and stays an int for other property types.
        return new(property.Type, property.Type switch
        {
            GamePropertyType.Long => (long)value,
            GamePropertyType.BigInteger => new BigInteger(value),
            GamePropertyType.Double => (double)value,
            GamePropertyType.String => $"{value}",
            _ => value,
        });
    }
}
