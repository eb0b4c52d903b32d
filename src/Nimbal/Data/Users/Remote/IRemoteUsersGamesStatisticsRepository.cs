using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>The statistics that the cloud keeps in the users' documents.</summary>
public interface IRemoteUsersGamesStatisticsRepository
{
    /// <exception cref="NotImplementedException">Always: statistics are read with the user's profile.</exception>
    Task<IReadOnlyList<RemoteUserGameStatisticsItem>> GetRemoteUserGameStatistics(string userId);

    /// <summary>Writes the statistics, unless the document is no longer at that revision.</summary>
    Task AddOrUpdateUserGameStatistics(
        string userId, DocumentRevision revision, string pushId, IReadOnlyList<UserGameStatisticsItem> items);
}
