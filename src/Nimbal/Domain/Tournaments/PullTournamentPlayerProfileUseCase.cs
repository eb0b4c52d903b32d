using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Who is pulled, in which season; only this device's own player is signed.</summary>
public readonly record struct PullTournamentPlayerProfileUseCaseArgs(
    string UserId, string TournamentId, string SeasonId, bool EncryptWithToken);

/// <summary>Copies a season's player from the cloud; false when there is none.</summary>
public interface IPullTournamentPlayerProfileUseCase : IAsyncCommand<bool, PullTournamentPlayerProfileUseCaseArgs>;

/// <inheritdoc cref="IPullTournamentPlayerProfileUseCase"/>
public sealed class PullTournamentPlayerProfileUseCase(
    IGamesRepository games,
    IGamesPropertiesRepository gamesProperties,
    IRemoteTournamentsPlayersProfilesRepository remoteProfiles,
    ISaveRemoteTournamentPlayerProfileUseCase saveRemoteProfile)
    : IPullTournamentPlayerProfileUseCase
{
    public async Task<bool> Execute(PullTournamentPlayerProfileUseCaseArgs args)
    {
        var profile = await remoteProfiles.GetRemoteTournamentPlayerProfile(new(
            args.UserId, args.TournamentId, args.SeasonId, games.GetGames(), gamesProperties.GetGamesProperties()));
        if (profile is not { IsDirty: false } confirmed)
            return false;

        saveRemoteProfile.Execute(new(confirmed, args.EncryptWithToken));
        return true;
    }
}
