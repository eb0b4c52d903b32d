/*
 * Turns one row of the taken rewards table into a LocalDcUserMonthReward.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads a taken reward.</summary>
public sealed class LocalDcUserMonthRewardFromCursorMapper : IMapper<ICursor, LocalDcUserMonthReward>
{
    /// <summary>
    /// The stored token is passed on unchecked; LocalDcUserMonthRewardAuthenticator can compare it
    /// with the month's timestamp afterwards.
    /// </summary>
    public LocalDcUserMonthReward Map(ICursor input) => new(
        input.GetString(DailyChallengesUsersMonthsRewards.UserId),
        input.GetLong(DailyChallengesUsersMonthsRewards.MonthTimestamp),
        input.GetString(DailyChallengesUsersMonthsRewards.Token),
        input.GetBool(DailyChallengesUsersMonthsRewards.IsDirty));
}
