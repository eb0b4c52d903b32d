using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's daily challenges, by day and by month. Days and months are plain dates, wherever the player is.</summary>
public interface IDailyChallengesRepository
{
    /// <summary>The player signed in or out: what was read before may be somebody else's, or lack what the cloud has.</summary>
    ISource OnPlayerChanged();

    /// <summary>Every month of the calendar, the oldest first.</summary>
    Task<List<DailyChallengesMonthlySummary>> GetDailyChallengesOverview(LoadingMode loadingMode);

    Task<DailyChallengesMonthlySummary> GetDailyChallengesMonthlySummary(DateTime month, LoadingMode loadingMode);

    /// <summary>The days of a month that were played.</summary>
    Task<List<DailyChallengeResult>> GetDailyChallengesResults(DateTime month, LoadingMode loadingMode);

    /// <summary>Fails with a <see cref="KeyNotFoundException"/> for a day that was never played.</summary>
    Task<DailyChallengeResult> GetDailyChallengeResult(DateTime day, LoadingMode loadingMode);

    /// <summary>Gives the player the month's cup; throws when the month is not completed or its cup was taken before.</summary>
    Task<OperationResult> TakeDailyChallengesReward(DateTime month);
}
