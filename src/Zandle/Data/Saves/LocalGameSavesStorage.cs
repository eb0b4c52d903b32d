/*
 * Holds a single game in three preference entries: its id, its data and a hash over both. SaveGame
 * overwrites whatever was there, and the other methods act only when the given id is the stored
 * one. Reading computes the hash again and returns the data only if it matches the stored hash.
 */
using System.Security.Cryptography;
using System.Text;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Zandle.Data.Saves;

/// <summary>Keeps one saved game in the preferences, as versions before the back end did.</summary>
public sealed class LocalGameSavesStorage
{
    public bool LastGameSaveSynced
    {
        get => Preferences.GetBool(PrefsKeys.GameSaveIsDirty);
        set => Preferences.SetBool(PrefsKeys.GameSaveIsDirty, value);
    }

    private static string LastGameSaveId
    {
        get => Preferences.GetString(PrefsKeys.GameSaveId, string.Empty)!;
        set => Preferences.SetString(PrefsKeys.GameSaveId, value);
    }

    private static string LastGameSaveData
    {
        get => Preferences.GetString(PrefsKeys.GameSaveData, string.Empty)!;
        set => Preferences.SetString(PrefsKeys.GameSaveData, value);
    }

    private static string LastGameSaveHash
    {
        get => Preferences.GetString(PrefsKeys.GameSaveHash, string.Empty)!;
        set => Preferences.SetString(PrefsKeys.GameSaveHash, value);
    }

    /// <summary>
    /// Replaces the previous game even if its id differs. The three entries belong together: if
    /// only some of them were updated, the hash would no longer match and the game would read as
    /// empty.
    /// </summary>
    public void SaveGame(string saveId, string gameSaveData)
    {
        LastGameSaveId = saveId;
        LastGameSaveData = gameSaveData;
        LastGameSaveHash = BuildGameSaveHash(saveId, gameSaveData);
        Preferences.Save();
        Log.PublicInfo($"LocalGameSavesStorage.SaveGame: {saveId}");
    }

    /// <summary>
    /// Compares the id alone. True does not promise usable data, since GetGameSaveData can still
    /// reject it by its hash.
    /// </summary>
    public bool ContainsGameSave(string saveId) => LastGameSaveId == saveId;

    /// <summary>The stored data; an empty text for another id or when the data has been changed from outside.</summary>
    public string GetGameSaveData(string saveId)
    {
        if (!ContainsGameSave(saveId))
            return string.Empty;

        if (BuildGameSaveHash(saveId, LastGameSaveData) == LastGameSaveHash)
            return LastGameSaveData;

        Log.PublicWarning("LocalGameSavesStorage.GetGameSaveData: game hash has been corrupted!");
        return string.Empty;
    }

    public void DeleteGameSave(string saveId)
    {
        // A delete for an older id leaves the game that has since taken the slot untouched.
        if (!ContainsGameSave(saveId))
            return;

        LastGameSaveId = string.Empty;
        LastGameSaveData = string.Empty;
        LastGameSaveHash = string.Empty;
    }

    /// <summary>
    /// The id is part of the hashed text, so data stored under one id does not pass under another.
    /// Changing the format, the encoding or the algorithm makes games already stored fail the
    /// comparison.
    /// </summary>
    private static string BuildGameSaveHash(string saveId, string gameSaveData) =>
        Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes($"{saveId}:{gameSaveData}")));

    private static class PrefsKeys
    {
        public const string GameSaveId = "ks-zd-d-s-game-save-id";
        public const string GameSaveData = "ks-zd-d-s-game-save";
        public const string GameSaveHash = "ks-zd-d-s-game-save-hash";
        public const string GameSaveIsDirty = "ks-zd-d-s-game-save-is-dirty";
    }
}
