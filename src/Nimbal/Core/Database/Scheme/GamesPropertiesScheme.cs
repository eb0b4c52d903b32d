namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_PROPERTIES and its columns.</summary>
public static class GamesPropertiesScheme
{
    public const string TableName = "GAMES_PROPERTIES";

    public const string Id = "ID";
    public const string GamePropertyTypeId = "GAME_PROPERTY_TYPE_ID";
    public const string GamePropertyUpdateMethodId = "GAME_PROPERTY_UPDATE_METHOD_ID";
}
