using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>The days' results on this device. Ranges include their start and exclude their end.</summary>
public interface ILocalDcDaysResultsRepository
{
    /// <summary>Stores the rows; a day that is completed already keeps its row.</summary>
    void AddOrUpdateLocalDcDaysResults(IEnumerable<LocalDcDayResult> results);

    /// <summary>Clears the marks of rows that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushedLocalDcDaysResults(IEnumerable<LocalDcDayResult> results);

    void SetLocalDcDayResultDirty(string userId, bool isDirty);

    IReadOnlyList<LocalDcDayResult> GetDirtyLocalDcDaysResults(string userId);

    IReadOnlyList<LocalDcDayResult> GetLocalDcDaysResults(string userId, long startDate, long endDate);

    LocalDcDayResult? GetLocalDcDayResult(string userId, long dayTimestamp);

    DcDaysProgress GetDcDaysProgress(string userId, long startDate, long endDate);
}
