/*
 * Couples a month's result with its token and dirty flag. Sign computes the token through
 * LocalDcMonthResultAuthenticator, while the plain constructor takes a token as it was stored.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>A row of DAILY_CHALLENGES_MONTHS_RESULTS.</summary>
public readonly record struct LocalDcMonthResult(DcMonthResult DcMonthResult, string Token, bool IsDirty)
{
    /// <summary>A row signed for this device.</summary>
    public static LocalDcMonthResult Sign(DcMonthResult result, bool isDirty) =>
        new(result, LocalDcMonthResultAuthenticator.CreateToken(result), isDirty);

    /// <summary>
    /// Token and IsDirty are left out, so LocalDcMonthSummary, which compares Result, ignores them
    /// as well.
    /// </summary>
    public bool Equals(LocalDcMonthResult other) => DcMonthResult == other.DcMonthResult;

    public override int GetHashCode() => DcMonthResult.GetHashCode();

    public override string ToString() => $"'{DcMonthResult}', '{Token}', '{IsDirty}'";
}
