/*
 * Fills CURRENCIES from the currencies asset, adding to each row a token made from its id and
 * start amount. SyncCurrenciesConfiguration runs the base class's Sync, which calls Write in a
 * transaction when the asset's hash differs from the noted one.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.Currencies.Local;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the currencies into the database, signed.</summary>
public interface ICurrenciesConfigurationGateway
{
    Task SyncCurrenciesConfiguration(string assetPath);
}

/// <inheritdoc cref="ICurrenciesConfigurationGateway"/>
public sealed class CurrenciesConfigurationGateway(IDatabase database, ISharedPreferencesGateway sharedPreferencesGateway)
    : ConfigurationGateway<CurrenciesConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        ICurrenciesConfigurationGateway
{
    public const string SyncNoteKey = "currencies";

    public Task SyncCurrenciesConfiguration(string assetPath) => Sync(assetPath);

    protected override void Write(CurrenciesConfigurationAsset asset)
    {
        foreach (var (id, startAmount) in asset.Currencies)
        {
            // The token is computed from the very id and amount stored beside it, so a changed
            // START_AMOUNT needs a new TOKEN in the same statement; updating one alone would leave
            // a pair that does not match.
            Database.Execute(
                """
                INSERT INTO CURRENCIES(ID, START_AMOUNT, TOKEN) VALUES(?, ?, ?)
                ON CONFLICT(ID) DO UPDATE SET TOKEN = excluded.TOKEN, START_AMOUNT = excluded.START_AMOUNT;
                """,
                id, startAmount, LocalCurrencyAuthenticator.CreateToken(new(id, startAmount)));
        }
    }
}
