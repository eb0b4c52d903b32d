/*
 * Merges days from the cloud into two local tables, results and game saves, within one
 * transaction. It first reads what is still unsent here, then decides for each cloud day whether
 * it may replace the local row, and writes the accepted ones as clean so that they are not pushed
 * back. Both the pulls and the pushes of days come through here.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Stores days that came from the cloud, signed for this device.</summary>
/// <remarks>
/// What was played here and has not reached the cloud yet stays, unless another device played the day later or finished it.
/// </remarks>
public sealed class PulledDcDays(
    IDatabase database, ILocalDcDaysResultsRepository localResults, ILocalDcGamesSavesRepository localGameSaves)
{
    public void Store(string userId, IEnumerable<RemoteDcDayResult> days) => database.InTransaction(() =>
    {
        var confirmed = days.Where(day => !day.IsDirty).ToList();
        // Read into memory before the first write: the game saves below are judged by the results
        // as they stood, and a replaced result would no longer be found among the dirty ones.
        var unsentResults = localResults.GetDirtyLocalDcDaysResults(userId)
            .Where(LocalDcDayResultAuthenticator.IsAuthentic)
            .ToDictionary(row => row.DcDayResult.DayTimestamp, row => row.DcDayResult);
        var unsentGameSaves = localGameSaves.GetDirtyLocalDcGamesSaves(userId)
            .Where(LocalDcGameSaveAuthenticator.IsAuthentic)
            .ToDictionary(row => row.DcGameSave.DayTimestamp, row => row.DcGameSave);

        localResults.AddOrUpdateLocalDcDaysResults(confirmed
            .Where(day => !unsentResults.TryGetValue(day.DcDayResult.DayTimestamp, out var own) || IsNewer(day, own))
            .Select(day => LocalDcDayResult.Sign(day.DcDayResult, isDirty: false)));
        // A day without an unsent save takes the cloud's. If the day's result is unsent too, the
        // rule for results decides, so that save and result come from the same side; otherwise the
        // later save wins, provided another device wrote it.
        localGameSaves.AddOrUpdateLocalDcGamesSaves(confirmed
            .Where(day => day.DcDayResult.HasGameSave)
            .Where(day => !unsentGameSaves.TryGetValue(day.DcDayResult.DayTimestamp, out var own)
                || (unsentResults.TryGetValue(day.DcDayResult.DayTimestamp, out var result)
                    ? IsNewer(day, result)
                    : !day.Revision.IsOwn && day.DcGameSave.UpdatedAt > own.UpdatedAt))
            .Select(day => LocalDcGameSave.Sign(day.DcGameSave, isDirty: false)));
    });

    /// <summary>
    /// A day finished here is kept whatever the cloud holds, and a finished cloud day beats an
    /// unfinished local one even if it is older. When both are unfinished, only a strictly later
    /// day of another device wins: against a local day updated at 200, one from 250 replaces it,
    /// one from 200 does not.
    /// </summary>
    private static bool IsNewer(RemoteDcDayResult day, DcDayResult own) =>
        !own.IsCompleted
        && (day.DcDayResult.IsCompleted || (!day.Revision.IsOwn && day.DcDayResult.UpdatedAt > own.UpdatedAt));
}
