namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>The saved games of the days on this device.</summary>
public interface ILocalDcGamesSavesRepository
{
    /// <summary>Stores the rows; each needs the result of its day.</summary>
    void AddOrUpdateLocalDcGamesSaves(IEnumerable<LocalDcGameSave> gameSaves);

    /// <summary>Clears the marks of rows that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushedLocalDcGamesSaves(IEnumerable<LocalDcGameSave> gameSaves);

    void SetLocalDcGameSavesDirty(string userId, bool isDirty);

    LocalDcGameSave? GetLocalDcGameSave(string userId, long dayTimestamp);

    IReadOnlyList<LocalDcGameSave> GetLocalDcGamesSaves(string userId);

    IReadOnlyList<LocalDcGameSave> GetDirtyLocalDcGamesSaves(string userId);
}
