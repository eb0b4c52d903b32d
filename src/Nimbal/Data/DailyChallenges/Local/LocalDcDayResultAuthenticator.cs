/*
 * Builds a token from a day's timestamp and progress, and checks a stored token against the same
 * two values. Both directions go through LocalDcDayResultTokenSource, so they must keep using the
 * same source.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Signs days' results and tells whether one was changed by hand.</summary>
public static class LocalDcDayResultAuthenticator
{
    public static string CreateToken(DcDayResult dcDayResult) =>
        CreateToken(dcDayResult.DayTimestamp, dcDayResult.Progress);

    /// <summary>
    /// User id and creation and update times are not part of the source, so changing them leaves
    /// the token valid.
    /// </summary>
    public static string CreateToken(long dayTimestamp, int progress) =>
        Identifier.CreateToken(new LocalDcDayResultTokenSource(dayTimestamp, progress));

    public static bool IsAuthentic(LocalDcDayResult result) =>
        IsAuthentic(result.DcDayResult.DayTimestamp, result.DcDayResult.Progress, result.Token);

    public static bool IsAuthentic(long dayTimestamp, int progress, string token) =>
        Identifier.IsTokenValid(token, new LocalDcDayResultTokenSource(dayTimestamp, progress));
}
