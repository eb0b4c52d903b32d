namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>The signed game saves of this device.</summary>
public interface ILocalGamesSavesRepository
{
    IReadOnlyList<LocalGameSave> GetLocalGamesSaves(string userId);

    LocalGameSave? GetLocalGameSave(string userId, string saveId);

    /// <summary>Stores the save; one that exists keeps the time of its creation.</summary>
    void AddOrUpdateGameSave(LocalGameSave gameSave);

    void RemoveGameSave(string userId, string saveId);
}
