/*
 * Looks up the user first and fetches the statistics only if it exists, so an unknown id gives
 * null without a second query.
 */
namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Puts a user and its statistics together.</summary>
public sealed class LocalUsersProfilesRepository(
    ILocalUsersRepository localUsersRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository) : ILocalUsersProfilesRepository
{
    public LocalUserProfile? GetLocalUserProfile(string userId) =>
        localUsersRepository.GetLocalUser(userId) is { } user
            ? new LocalUserProfile(user, localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(userId))
            : null;
}
