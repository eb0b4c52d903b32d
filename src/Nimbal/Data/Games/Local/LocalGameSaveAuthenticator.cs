/*
 * Creates and checks a save's token from its save id, game id and data. The overloads end in the
 * versions that take plain texts, and both build the same token source, so a change to its values
 * must be made in both.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>Signs game saves and tells whether one was changed by hand.</summary>
public static class LocalGameSaveAuthenticator
{
    /// <summary>
    /// The times are not part of the token, so a new UpdatedAt alone leaves it valid.
    /// </summary>
    public static string CreateToken(GameSave save) => CreateToken(save.SaveId, save.GameId, save.Data);

    public static string CreateToken(string saveId, string gameTypeId, string data) =>
        Identifier.CreateToken(new LocalGameSaveTokenSource(saveId, gameTypeId, data));

    public static bool IsAuthentic(LocalGameSave save) => IsAuthentic(save.GameSave, save.Token);

    public static bool IsAuthentic(GameSave save, string token) =>
        IsAuthentic(save.SaveId, save.GameId, save.Data, token);

    public static bool IsAuthentic(string saveId, string gameTypeId, string data, string token) =>
        Identifier.IsTokenValid(token, new LocalGameSaveTokenSource(saveId, gameTypeId, data));
}
