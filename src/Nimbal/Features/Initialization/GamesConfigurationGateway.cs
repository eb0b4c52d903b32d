/*
 * Adds the configured game ids to GAMES, through the base class's Sync and only when the asset's
 * hash is new.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the games into the database.</summary>
public interface IGamesConfigurationGateway
{
    Task SyncGameTypesConfiguration(string assetPath);
}

/// <inheritdoc cref="IGamesConfigurationGateway"/>
public sealed class GamesConfigurationGateway(IDatabase database, ISharedPreferencesGateway sharedPreferencesGateway)
    : ConfigurationGateway<GamesConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        IGamesConfigurationGateway
{
    public const string SyncNoteKey = "games";

    public Task SyncGameTypesConfiguration(string assetPath) => Sync(assetPath);

    protected override void Write(GamesConfigurationAsset asset)
    {
        // The id is the only column written, so a known game has nothing to update: a repeated id
        // is skipped and its row stays as it is.
        foreach (var game in asset.Games)
            Database.Execute("INSERT OR IGNORE INTO GAMES(ID) VALUES(?);", game);
    }
}
