using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>A player as read from the cloud; only this device's own player is signed.</summary>
public readonly record struct SaveRemoteTournamentPlayerProfileUseCaseArgs(
    RemoteTournamentPlayerProfile Profile, bool EncryptWithToken);

/// <summary>Stores a season's player that came from the cloud.</summary>
public interface ISaveRemoteTournamentPlayerProfileUseCase : ICommand<int, SaveRemoteTournamentPlayerProfileUseCaseArgs>;

/// <inheritdoc cref="ISaveRemoteTournamentPlayerProfileUseCase"/>
/// <remarks>Statistics that have not reached the cloud yet are newer than the cloud's, and stay.</remarks>
public sealed class SaveRemoteTournamentPlayerProfileUseCase(
    IDatabase database,
    ILocalUsersRepository localUsers,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics)
    : ISaveRemoteTournamentPlayerProfileUseCase
{
    public int Execute(SaveRemoteTournamentPlayerProfileUseCaseArgs args)
    {
        var profile = args.Profile.TournamentPlayerProfile;
        var (player, joinedAt, tournamentId, seasonId) = profile.TournamentPlayer;
        database.InTransaction(() =>
        {
            localUsers.AddOrIgnoreLocalUser(new(
                new(player.UserId, player.Name, player.Avatar, player.Country, joinedAt, joinedAt), IsDirty: false));
            localPlayers.AddOrUpdateLocalTournamentPlayer(new(profile.TournamentPlayer, IsDirty: false));

            var newer = localStatistics.Get(player.UserId, tournamentId, seasonId)
                .Where(row => row.IsDirty && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(row))
                .Select(row => row.TournamentPlayerGameStatisticsItem.StatisticsItem)
                .ToHashSet();
            localStatistics.AddOrUpdate(profile.UserGameStatistics
                .Where(item => !newer.Contains(item))
                .Select(item => CreateRow(new(item, tournamentId, seasonId), args.EncryptWithToken)));
        });
        return 0;
    }

    private static LocalTournamentPlayerGameStatisticsItem CreateRow(
        Core.Entities.TournamentPlayerGameStatisticsItem item, bool encryptWithToken) => new(
        item,
        encryptWithToken ? LocalTournamentPlayerGameStatisticsItemAuthenticator.CreateToken(item) : string.Empty,
        IsDirty: false);
}
