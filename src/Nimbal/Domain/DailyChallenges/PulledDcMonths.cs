using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Stores months that came from the cloud, signed for this device.</summary>
/// <remarks>A month that was played here and has not reached the cloud yet stays; a reward taken anywhere is taken.</remarks>
public sealed class PulledDcMonths(
    IDatabase database,
    ILocalDcMonthsResultsRepository localResults,
    ILocalDcUsersMonthsRewardsRepository localRewards,
    DcCups cups)
{
    public void Store(string userId, IEnumerable<RemoteDcMonthSummary> summaries) => database.InTransaction(() =>
    {
        var confirmed = summaries.Where(summary => !summary.IsDirty).ToList();
        var newerResults = localResults.GetDirtyLocalDcMonthsResults(userId)
            .Where(LocalDcMonthResultAuthenticator.IsAuthentic)
            .Select(result => result.DcMonthResult)
            .ToHashSet();

        localResults.AddOrUpdateDcMonthResult(confirmed
            .Where(summary => !newerResults.Contains(summary.DcMonthResult))
            .Select(summary => LocalDcMonthResult.Sign(summary.DcMonthResult, isDirty: false)));
        localRewards.AddOrUpdateLocalDcUsersMonthsRewards(confirmed
            .Where(summary => summary.IsRewardTaken)
            .Select(summary => LocalDcUserMonthReward.Sign(
                summary.DcMonthResult.UserId, summary.DcMonthResult.MonthTimestamp, isDirty: false)));
        cups.Update(userId);
    });
}
