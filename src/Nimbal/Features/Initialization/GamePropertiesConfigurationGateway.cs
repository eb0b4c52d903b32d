/*
 * Fills GAMES_PROPERTIES, one row for each statistic. SyncGamePropertiesConfiguration runs the
 * base class's Sync, which skips an asset whose hash is already noted and otherwise calls Write in
 * a transaction. Write takes the two enum values through the mappers, because the table holds the
 * scheme's ids and not the enum's numbers.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the game properties into the database.</summary>
public interface IGamePropertiesConfigurationGateway
{
    Task SyncGamePropertiesConfiguration(string assetPath);
}

/// <inheritdoc cref="IGamePropertiesConfigurationGateway"/>
public sealed class GamePropertiesConfigurationGateway(
    IDatabase database,
    ISharedPreferencesGateway sharedPreferencesGateway,
    IMapper<GamePropertyTypeId, string> propertyTypeEntryIdMapper,
    IMapper<GamePropertyUpdateMethodId, string> propertyUpdateMethodEntryIdMapper)
    : ConfigurationGateway<GamePropertiesConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        IGamePropertiesConfigurationGateway
{
    public const string SyncNoteKey = "game_properties";

    public Task SyncGamePropertiesConfiguration(string assetPath) => Sync(assetPath);

    protected override void Write(GamePropertiesConfigurationAsset asset)
    {
        foreach (var property in asset.GameProperties)
        {
            // Both ids are mapped before the statement runs, so an unsupported value throws
            // without touching this property's row. For a known PropertyId the type and the update
            // method are replaced together.
            Database.Execute(
                """
                INSERT INTO GAMES_PROPERTIES(ID, GAME_PROPERTY_TYPE_ID, GAME_PROPERTY_UPDATE_METHOD_ID) VALUES(?, ?, ?)
                ON CONFLICT(ID) DO UPDATE SET
                    GAME_PROPERTY_TYPE_ID = excluded.GAME_PROPERTY_TYPE_ID,
                    GAME_PROPERTY_UPDATE_METHOD_ID = excluded.GAME_PROPERTY_UPDATE_METHOD_ID;
                """,
                property.PropertyId,
                propertyTypeEntryIdMapper.Map(property.PropertyType),
                propertyUpdateMethodEntryIdMapper.Map(property.UpdateMethod));
        }
    }
}
