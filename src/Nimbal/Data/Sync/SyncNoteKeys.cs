using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.Sync;

/// <summary>Names the notes on what a user's rows have to do with the cloud.</summary>
internal static class SyncNoteKeys
{
    public static string Create(string userId, IEnumerable<string> path) => $"{GetPrefix(userId)}{string.Join('/', path)}";

    /// <summary>Forgets everything about a user, who is gone or begins anew in another account.</summary>
    public static void DeleteNotes(this IDatabase database, string userId) =>
        database.Store("DELETE FROM SHARED_PREFERENCES WHERE instr(ITEM_KEY, ?) = 1;", GetPrefix(userId));

    private static string GetPrefix(string userId) => $"sync/{userId}/";
}
