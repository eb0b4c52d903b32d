/*
 * Makes and checks the tokens of statistics. The overloads all narrow their input down to game,
 * property and value, and both signing and checking get their text from CreateSource, so the two
 * cannot drift apart.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Signs statistics and tells whether one was changed by hand.</summary>
public static class LocalUserGameStatisticsItemAuthenticator
{
    public static string CreateToken(UserGameStatisticsItem item) => CreateToken(item.GameId, item.GamePropertyValue);

    public static string CreateToken(string gameTypeId, GamePropertyValue value) =>
        Identifier.CreateToken(CreateSource(gameTypeId, value));

    public static bool IsAuthentic(LocalUserGameStatisticsItem item) => IsAuthentic(item.StatisticsItem, item.Token);

    public static bool IsAuthentic(UserGameStatisticsItem item, string token) =>
        IsAuthentic(item.GameId, item.GamePropertyValue, token);

    public static bool IsAuthentic(string gameTypeId, GamePropertyValue value, string token) =>
        Identifier.IsTokenValid(token, CreateSource(gameTypeId, value));

    /// <summary>
    /// Neither the user id nor the dirty flag goes in, so a change of either leaves the signed
    /// content as it was.
    /// </summary>
    private static LocalUserGameStatisticsItemTokenSource CreateSource(string gameTypeId, GamePropertyValue value) =>
        new(gameTypeId, value.GamePropertyId, value.PropertyValue);
}
