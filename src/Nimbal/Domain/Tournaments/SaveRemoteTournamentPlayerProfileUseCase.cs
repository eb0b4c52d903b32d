/*
 * Stores a season's player from the cloud in the local tables: the user, the player and the
 * statistics, in one transaction. EncryptWithToken chooses the path: the own player's numbers are
 * merged through SeasonNumbers, while those of others are added or overwritten as they come. A
 * deleted player who is not the device's own is removed instead of stored.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>A player as read from the cloud; only this device's own player is signed.</summary>
public readonly record struct SaveRemoteTournamentPlayerProfileUseCaseArgs(
    RemoteTournamentPlayerProfile Profile, bool EncryptWithToken);

/// <summary>Stores a season's player that came from the cloud.</summary>
public interface ISaveRemoteTournamentPlayerProfileUseCase : ICommand<int, SaveRemoteTournamentPlayerProfileUseCaseArgs>;

/// <inheritdoc cref="ISaveRemoteTournamentPlayerProfileUseCase"/>
/// <remarks>What this device's player did here and the cloud does not know yet comes on top of what the cloud has.</remarks>
public sealed class SaveRemoteTournamentPlayerProfileUseCase(
    IDatabase database,
    IGamesPropertiesRepository gamesProperties,
    ILocalUsersRepository localUsers,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics)
    : ISaveRemoteTournamentPlayerProfileUseCase
{
    public int Execute(SaveRemoteTournamentPlayerProfileUseCaseArgs args)
    {
        var profile = args.Profile.TournamentPlayerProfile;
        var (player, joinedAt, tournamentId, seasonId) = profile.TournamentPlayer;
        // The device's own player is never removed here, even if the cloud marks them deleted;
        // they go on to the merge.
        if (args.Profile.IsDeleted && !args.EncryptWithToken)
        {
            localUsers.DeleteLocalUser(player.UserId);
            return 0;
        }

        database.InTransaction(() =>
        {
            // A user who is already known keeps their row; joinedAt fills both times of a new one.
            localUsers.AddOrIgnoreLocalUser(new(
                new(player.UserId, player.Name, player.Avatar, player.Country, joinedAt, joinedAt), IsDirty: false));
            // Overwrites the player's row and clears its dirty mark, since the cloud has just
            // shown that it knows this player.
            localPlayers.AddOrUpdateLocalTournamentPlayer(new(profile.TournamentPlayer, IsDirty: false));

            if (args.EncryptWithToken)
            {
                // The names have to be unique, as ToDictionary throws on a duplicate.
                new SeasonNumbers(database, gamesProperties, localStatistics, player.UserId, tournamentId, seasonId).Merge(
                    profile.UserGameStatistics.ToDictionary(StatisticsNumbers.CreateName, item => item.GamePropertyValue.PropertyValue),
                    [args.Profile.Revision.Own]);
            }
            else
            {
                // These rows are stored clean, so they are not taken for play that still has to be
                // pushed.
                localStatistics.AddOrUpdate(profile.UserGameStatistics.Select(item =>
                    new LocalTournamentPlayerGameStatisticsItem(new(item, tournamentId, seasonId), string.Empty, IsDirty: false)));
            }
        });
        return 0;
    }
}
