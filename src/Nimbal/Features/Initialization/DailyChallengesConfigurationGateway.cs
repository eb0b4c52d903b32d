/*
 * Fills DAILY_CHALLENGES_MONTHS with the catalog item that each month rewards.
 * SyncDailyChallengesConfiguration runs the base class's Sync, which calls Write in a transaction
 * only for an asset whose hash is new.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the months' rewards into the database.</summary>
public interface IDailyChallengesConfigurationGateway
{
    Task SyncDailyChallengesConfiguration(string assetPath);
}

/// <inheritdoc cref="IDailyChallengesConfigurationGateway"/>
public sealed class DailyChallengesConfigurationGateway(
    IDatabase database, ISharedPreferencesGateway sharedPreferencesGateway)
    : ConfigurationGateway<DailyChallengesConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        IDailyChallengesConfigurationGateway
{
    /// <summary>
    /// Has to differ from the other gateways' keys: two kinds under one key would overwrite each
    /// other's hash and be written again on each start.
    /// </summary>
    public const string SyncNoteKey = "daily_challenges";

    public Task SyncDailyChallengesConfiguration(string assetPath) => Sync(assetPath);

    protected override void Write(DailyChallengesConfigurationAsset asset)
    {
        foreach (var (monthId, rewardCatalogItemId) in asset.Months)
        {
            // The month's id is the key, so a second entry for month 3 replaces the reward of the
            // first. The reward is only an id, which is why the catalog is synced earlier.
            Database.Execute(
                """
                INSERT INTO DAILY_CHALLENGES_MONTHS(ID, REWARD_CATALOG_ITEM_ID) VALUES(?, ?)
                ON CONFLICT(ID) DO UPDATE SET REWARD_CATALOG_ITEM_ID = excluded.REWARD_CATALOG_ITEM_ID;
                """,
                monthId, rewardCatalogItemId);
        }
    }
}
