using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Stores days that came from the cloud, signed for this device.</summary>
/// <remarks>What was played here and has not reached the cloud yet is newer than the cloud's copy, and stays.</remarks>
internal sealed class PulledDcDays(
    IDatabase database, ILocalDcDaysResultsRepository localResults, ILocalDcGamesSavesRepository localGameSaves)
{
    public void Store(string userId, IEnumerable<RemoteDcDayResult> days) => database.InTransaction(() =>
    {
        var confirmed = days.Where(day => !day.IsDirty).ToList();
        var newerResults = localResults.GetDirtyLocalDcDaysResults(userId)
            .Where(LocalDcDayResultAuthenticator.IsAuthentic)
            .Select(result => result.DcDayResult)
            .ToHashSet();
        var newerGameSaves = localGameSaves.GetDirtyLocalDcGamesSaves(userId)
            .Where(LocalDcGameSaveAuthenticator.IsAuthentic)
            .Select(gameSave => gameSave.DcGameSave)
            .ToHashSet();

        localResults.AddOrUpdateLocalDcDaysResults(confirmed
            .Where(day => !newerResults.Contains(day.DcDayResult))
            .Select(day => LocalDcDayResult.Sign(day.DcDayResult, isDirty: false)));
        localGameSaves.AddOrUpdateLocalDcGamesSaves(confirmed
            .Where(day => day.DcDayResult.HasGameSave && !newerGameSaves.Contains(day.DcGameSave))
            .Select(day => LocalDcGameSave.Sign(day.DcGameSave, isDirty: false)));
    });
}
