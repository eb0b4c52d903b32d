/*
 * Couples a day's result with its token and dirty flag. Sign computes the token through
 * LocalDcDayResultAuthenticator, while the plain constructor takes a token as it was stored.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>A row of DAILY_CHALLENGES_DAYS_RESULTS.</summary>
public readonly record struct LocalDcDayResult(DcDayResult DcDayResult, string Token, bool IsDirty)
{
    /// <summary>A row signed for this device.</summary>
    public static LocalDcDayResult Sign(DcDayResult result, bool isDirty) =>
        new(result, LocalDcDayResultAuthenticator.CreateToken(result), isDirty);

    /// <summary>
    /// Token and IsDirty are left out, so a dirty row equals its pushed copy.
    /// </summary>
    public bool Equals(LocalDcDayResult other) => DcDayResult == other.DcDayResult;

    public override int GetHashCode() => DcDayResult.GetHashCode();

    public override string ToString() => $"'{DcDayResult}', '{Token}', '{IsDirty}'";
}
