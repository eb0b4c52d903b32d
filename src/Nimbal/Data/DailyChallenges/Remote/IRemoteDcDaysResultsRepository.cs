using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>The days' documents in the cloud.</summary>
public interface IRemoteDcDaysResultsRepository
{
    Task AddOrUpdateRemoteDcDaysResults(string userId, IEnumerable<DcDayResult> daysResults);

    Task AddOrUpdateRemoteDcGamesSaves(string userId, IEnumerable<DcGameSave> gameSaves);

    /// <summary>The days between the two, both included.</summary>
    Task<IReadOnlyList<RemoteDcDayResult>> GetRemoteDcDaysResults(string userId, long startDate, long endDate);

    Task<RemoteDcDayResult?> GetRemoteDcDayResult(string userId, long dayTimestamp);
}
