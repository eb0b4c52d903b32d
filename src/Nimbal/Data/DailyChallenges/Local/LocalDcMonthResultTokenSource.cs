/*
 * Gives the signed fields of a month's result a fixed text form, joined by hyphens.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>What is signed of a month's result.</summary>
public readonly record struct LocalDcMonthResultTokenSource(
    long MonthTimestamp, int MonthId, DcMonthState State, int DaysTotal, int DaysCompleted, int DaysInProgress)
{
    public override string ToString() =>
        $"{MonthTimestamp}-{MonthId}-{SerializeDcMonthState(State)}-{DaysTotal}-{DaysCompleted}-{DaysInProgress}";

    /// <summary>
    /// The state goes in as its number, so renumbering DcMonthState would change the text for rows
    /// already signed. Undefined values throw.
    /// </summary>
    private static int SerializeDcMonthState(DcMonthState state) =>
        Enum.IsDefined(state) ? (int)state : throw new NotImplementedException($"{(int)state} is not supported!");
}
