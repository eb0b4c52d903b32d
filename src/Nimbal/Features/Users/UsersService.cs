/*
 * Answers questions about profiles and the leaderboard from local storage. When the source is
 * Remote, the matching cloud profiles are saved locally first and the same local query then gives
 * the answer. A failed pull reaches the caller; there is no fallback to older rows.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain.Users;

namespace Kestrova.Nimbal.Features.Users;

/// <summary>Answers from the local rows; a remote question first pulls the cloud's documents into them.</summary>
public sealed class UsersService(
    IDatabase database,
    IClientGateway clientGateway,
    IGamesPropertiesRepository gamesPropertiesRepository,
    ILeaderboardUsersRepository leaderboardUsersRepository,
    ILocalUsersProfilesRepository localUsersProfilesRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository,
    IPullUserGameProfileUseCase pullUserGameProfileUseCase,
    ISaveRemoteUserGameProfileUseCase saveRemoteUserGameProfileUseCase) : IUsersService
{
    public Task<UserProfile?> GetMyUserProfile(DataSource source) => GetUserProfile(clientGateway.GetUserId(), source);

    public async Task<UserProfile?> GetUserProfile(string userId, DataSource source)
    {
        if (source == DataSource.Remote)
        {
            // Tells the use case whether the profile is that of this device's own player.
            var isClient = userId == clientGateway.GetUserId();
            await pullUserGameProfileUseCase.Execute(new PullUserGameProfileUseCaseArgs(userId, isClient));
        }

        return localUsersProfilesRepository.GetLocalUserProfile(userId)?.ToUserGameProfile();
    }

    public async Task<IReadOnlyList<LeaderboardUser>> GetLeaderboard(LeaderboardSettings settings, DataSource source)
    {
        if (gamesPropertiesRepository.GetGameProperty(settings.GamePropertyId) is not { } property)
            throw new ArgumentException($"Property with id '{settings.GamePropertyId}' does not exist!");

        var clientId = clientGateway.GetUserId();
        var args = new GetLeaderboardArgs(clientId, settings.GameId, property, settings.DescendingOrder, settings.Limit);
        // The download ends before SaveRemoteProfiles opens its transaction, so the database is
        // not held while the network is awaited.
        if (source == DataSource.Remote)
            SaveRemoteProfiles(clientId, await GetBestProfiles(args));

        return leaderboardUsersRepository.GetLeaderboard(args);
    }

    /// <summary>Asks for more as long as deleted users take the places of others.</summary>
    private async Task<IReadOnlyList<RemoteUserProfile>> GetBestProfiles(GetLeaderboardArgs args)
    {
        // The limit grows by the number of live users still missing, and the whole list is
        // requested again. With a limit of 10 and 3 deleted among the first 10, the next request
        // asks for 13; if 4 of those are deleted, 1 is missing and 14 are asked for.
        for (var limit = args.Limit; ;)
        {
            var profiles = await remoteUsersProfilesRepository.GetRemoteLeaderboardUsersProfiles(args with { Limit = limit });
            var missing = args.Limit - profiles.Count(profile => !profile.RemoteUser.IsDeleted);
            // Stops when enough live users are there, or when the cloud returned fewer than asked
            // for and so has no more to give. Deleted users stay in the returned list and are
            // saved with the others.
            if (missing <= 0 || profiles.Count < limit)
                return profiles;
            limit += missing;
        }
    }

    /// <summary>
    /// One transaction for the whole list, so a failure halfway does not leave a leaderboard mixed
    /// from old and new rows.
    /// </summary>
    private void SaveRemoteProfiles(string clientId, IReadOnlyList<RemoteUserProfile> profiles) =>
        database.InTransaction(() =>
        {
            foreach (var profile in profiles)
            {
                var isClient = profile.RemoteUser.User.Id == clientId;
                saveRemoteUserGameProfileUseCase.Execute(new SaveRemoteUserGameProfileUseCaseArgs(profile, isClient));
            }
        });
}
