namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>The months' results with their rewards; lists begin with the oldest month.</summary>
public interface ILocalDcMonthsSummariesRepository
{
    LocalDcMonthSummary? GetLocalDcMonthSummary(string userId, long monthTimestamp);

    IReadOnlyList<LocalDcMonthSummary> GetLocalDcMonthsSummaries(string userId);

    IReadOnlyList<LocalDcMonthSummary> GetDirtyLocalDcMonthsSummaries(string userId);

    /// <summary>Clears the marks of months that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushedLocalDcMonthsSummaries(IEnumerable<LocalDcMonthSummary> summaries);

    /// <summary>Flags both the results and the rewards of the user.</summary>
    void SetLocalDcMonthSummariesDirty(string userId, bool isDirty);
}
