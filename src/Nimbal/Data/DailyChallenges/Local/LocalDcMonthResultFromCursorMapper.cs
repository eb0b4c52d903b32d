/*
 * Turns a row with the months' results columns into a LocalDcMonthResult. The state is stored as
 * an entry id string, which the injected mapper turns back into a DcMonthState.
 * LocalDcMonthSummaryFromCursorMapper runs this mapper on its joined rows too.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads a month's result.</summary>
public sealed class LocalDcMonthResultFromCursorMapper(IMapper<string, DcMonthState> dcMonthStateFromEntryIdMapper)
    : IMapper<ICursor, LocalDcMonthResult>
{
    /// <summary>
    /// The three day counts are passed by position and read with the same getter, so their order
    /// must follow the constructor: total, completed, in progress.
    /// </summary>
    public LocalDcMonthResult Map(ICursor input) => new(
        new(
            input.GetString(DailyChallengesMonthsResultsScheme.UserId),
            input.GetLong(DailyChallengesMonthsResultsScheme.MonthTimestamp),
            input.GetInt(DailyChallengesMonthsResultsScheme.DailyChallengeMonthId),
            dcMonthStateFromEntryIdMapper.Map(input.GetString(DailyChallengesMonthsResultsScheme.DailyChallengeMonthStateId)),
            input.GetInt(DailyChallengesMonthsResultsScheme.DaysTotal),
            input.GetInt(DailyChallengesMonthsResultsScheme.DaysCompleted),
            input.GetInt(DailyChallengesMonthsResultsScheme.DaysInProgress),
            input.GetLong(DailyChallengesMonthsResultsScheme.CreatedAt),
            input.GetLong(DailyChallengesMonthsResultsScheme.UpdatedAt)),
        input.GetString(DailyChallengesMonthsResultsScheme.Token),
        input.GetBool(DailyChallengesMonthsResultsScheme.IsDirty));
}
