namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Puts a user and its statistics together.</summary>
public sealed class LocalUsersProfilesRepository(
    ILocalUsersRepository localUsersRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository) : ILocalUsersProfilesRepository
{
    private readonly ILocalUsersGamesStatisticsRepository _localUsersGamesStatisticsRepository =
        localUsersGamesStatisticsRepository;

    public LocalUserProfile? GetLocalUserProfile(string userId) =>
        localUsersRepository.GetLocalUser(userId) is { } user
            ? new LocalUserProfile(user, _localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(userId))
            : null;
}
