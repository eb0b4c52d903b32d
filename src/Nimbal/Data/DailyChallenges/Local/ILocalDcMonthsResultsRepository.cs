namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>The months' results on this device; lists begin with the oldest month.</summary>
public interface ILocalDcMonthsResultsRepository
{
    void AddOrUpdateDcMonthResult(IEnumerable<LocalDcMonthResult> results);

    void SetLocalDcMonthsResultsDirty(string userId, bool isDirty);

    LocalDcMonthResult? GetLocalDcMonthResult(string userId, long monthTimestamp);

    IReadOnlyList<LocalDcMonthResult> GetLocalDcMonthsResults(string userId);

    IReadOnlyList<LocalDcMonthResult> GetDirtyLocalDcMonthsResults(string userId);
}
