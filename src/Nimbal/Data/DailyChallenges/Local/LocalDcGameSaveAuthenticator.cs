/*
 * Creates and checks tokens for saved games. Both paths take their input from GetSource, so a
 * token is checked against the same fields that it was made from.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Signs days' saved games and tells whether one was changed by hand.</summary>
public static class LocalDcGameSaveAuthenticator
{
    public static string CreateToken(DcGameSave dcGameSave) => Identifier.CreateToken(GetSource(dcGameSave));

    public static bool IsAuthentic(LocalDcGameSave gameSave) =>
        Identifier.IsTokenValid(gameSave.Token, GetSource(gameSave.DcGameSave));

    /// <summary>
    /// User id and times stay outside the signed fields.
    /// </summary>
    private static LocalDcGameSaveTokenSource GetSource(DcGameSave gameSave) =>
        new(gameSave.DayTimestamp, gameSave.GameId, gameSave.Data);
}
