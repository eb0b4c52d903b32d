/*
 * Creates and checks tokens for months' results, both over the fields picked by GetSource.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Signs months' results and tells whether one was changed by hand.</summary>
public static class LocalDcMonthResultAuthenticator
{
    public static string CreateToken(DcMonthResult dcMonthResult) => Identifier.CreateToken(GetSource(dcMonthResult));

    public static bool IsAuthentic(LocalDcMonthResult result) =>
        Identifier.IsTokenValid(result.Token, GetSource(result.DcMonthResult));

    /// <summary>
    /// Month, state and the three day counts are signed; user id and times are not. Changing this
    /// choice makes tokens already stored fail the check.
    /// </summary>
    private static LocalDcMonthResultTokenSource GetSource(DcMonthResult result) => new(
        result.MonthTimestamp,
        result.MonthId,
        result.State,
        result.DaysTotal,
        result.DaysCompleted,
        result.DaysInProgress);
}
