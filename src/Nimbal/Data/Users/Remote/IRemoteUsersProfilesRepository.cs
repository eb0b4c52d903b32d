using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Users as the cloud keeps them, with their statistics.</summary>
public interface IRemoteUsersProfilesRepository
{
    Task<RemoteUserProfile?> GetRemoteUserProfile(GetRemoteUserGameProfileArgs args);

    Task<IReadOnlyList<RemoteUserProfile>> GetRemoteLeaderboardUsersProfiles(GetLeaderboardArgs args);

    Task CreateRemoteUserProfile(UserRawData user, IReadOnlyList<UserGameStatisticsItem> statistics);

    /// <summary>Marks the user deleted and archives the statistics; the document itself stays.</summary>
    Task DeleteRemoteUserProfile(UserRawData user, IReadOnlyList<UserGameStatisticsItem> statistics);

    Task UpdateRemoteUserProfile(UserRawData user);
}
