/*
 * Stores a user's month summaries in bulk and reads them back, all at once or singly.
 */
namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>The months' documents in the cloud.</summary>
public interface IRemoteDcMonthsSummariesRepository
{
    Task AddOrUpdateRemoteDcMonthsSummaries(string userId, IEnumerable<RemoteDcMonthSummary> dcMonthSummaries);

    Task<IReadOnlyList<RemoteDcMonthSummary>> GetRemoteDcMonthsSummaries(string userId);

    /// <summary>
    /// Null when the month has no document.
    /// </summary>
    Task<RemoteDcMonthSummary?> GetRemoteDcMonthSummary(string userId, long monthTimestamp);
}
