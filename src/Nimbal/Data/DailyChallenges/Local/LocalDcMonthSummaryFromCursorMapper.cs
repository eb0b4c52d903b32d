using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads a month's result and its reward; HAS_USER_REWARD is the reward's row id, or -1.</summary>
public sealed class LocalDcMonthSummaryFromCursorMapper(
    IMapper<ICursor, LocalDcMonthResult> localDcMonthResultFromCursorMapper)
    : IMapper<ICursor, LocalDcMonthSummary>
{
    public LocalDcMonthSummary Map(ICursor input)
    {
        var result = localDcMonthResultFromCursorMapper.Map(input);
        return new(result, input.GetInt("HAS_USER_REWARD") == -1 ? null : new(
            result.DcMonthResult.UserId,
            result.DcMonthResult.MonthTimestamp,
            input.GetString("USER_REWARD_TOKEN"),
            input.GetBool("IS_USER_REWARD_DIRTY")));
    }
}
