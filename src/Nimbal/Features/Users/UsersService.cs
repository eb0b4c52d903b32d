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
    private readonly IDatabase _database = database;
    private readonly IClientGateway _clientGateway = clientGateway;
    private readonly IGamesPropertiesRepository _gamesPropertiesRepository = gamesPropertiesRepository;
    private readonly ILeaderboardUsersRepository _leaderboardUsersRepository = leaderboardUsersRepository;
    private readonly ILocalUsersProfilesRepository _localUsersProfilesRepository = localUsersProfilesRepository;
    private readonly IRemoteUsersProfilesRepository _remoteUsersProfilesRepository = remoteUsersProfilesRepository;
    private readonly IPullUserGameProfileUseCase _pullUserGameProfileUseCase = pullUserGameProfileUseCase;
    private readonly ISaveRemoteUserGameProfileUseCase _saveRemoteUserGameProfileUseCase = saveRemoteUserGameProfileUseCase;

    public Task<UserProfile?> GetMyUserProfile(DataSource source) => GetUserProfile(_clientGateway.GetUserId(), source);

    public async Task<UserProfile?> GetUserProfile(string userId, DataSource source)
    {
        if (source == DataSource.Remote)
        {
            var isClient = userId == _clientGateway.GetUserId();
            await _pullUserGameProfileUseCase.Execute(new PullUserGameProfileUseCaseArgs(userId, isClient));
        }

        return _localUsersProfilesRepository.GetLocalUserProfile(userId)?.ToUserGameProfile();
    }

    public async Task<IReadOnlyList<LeaderboardUser>> GetLeaderboard(LeaderboardSettings settings, DataSource source)
    {
        if (_gamesPropertiesRepository.GetGameProperty(settings.GamePropertyId) is not { } property)
            throw new ArgumentException($"Property with id '{settings.GamePropertyId}' does not exist!");

        var clientId = _clientGateway.GetUserId();
        var args = new GetLeaderboardArgs(clientId, settings.GameId, property, settings.DescendingOrder, settings.Limit);
        if (source == DataSource.Remote)
            SaveRemoteProfiles(clientId, await _remoteUsersProfilesRepository.GetRemoteLeaderboardUsersProfiles(args));

        return _leaderboardUsersRepository.GetLeaderboard(args);
    }

    private void SaveRemoteProfiles(string clientId, IReadOnlyList<RemoteUserProfile> profiles) =>
        _database.InTransaction(() =>
        {
            foreach (var profile in profiles)
            {
                var isClient = profile.RemoteUser.User.Id == clientId;
                _saveRemoteUserGameProfileUseCase.Execute(new SaveRemoteUserGameProfileUseCaseArgs(profile, isClient));
            }
        });
}
