/*
 * Couples a day's saved game with its token and dirty flag. Sign computes the token through
 * LocalDcGameSaveAuthenticator, while the plain constructor takes a token as it was stored.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>A row of DAILY_CHALLENGES_GAMES_SAVES.</summary>
public readonly record struct LocalDcGameSave(DcGameSave DcGameSave, string Token, bool IsDirty)
{
    /// <summary>A row signed for this device.</summary>
    public static LocalDcGameSave Sign(DcGameSave gameSave, bool isDirty) =>
        new(gameSave, LocalDcGameSaveAuthenticator.CreateToken(gameSave), isDirty);

    /// <summary>
    /// Token and IsDirty are left out, so equality can't tell a pushed save from a dirty one.
    /// </summary>
    public bool Equals(LocalDcGameSave other) => DcGameSave == other.DcGameSave;

    public override int GetHashCode() => DcGameSave.GetHashCode();

    public override string ToString() => $"'{DcGameSave}', '{Token}', '{IsDirty}'";
}
