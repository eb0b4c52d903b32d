/*
 * Wires the shared preferences gateway to the framework's database. It uses a plain Provider, not
 * a single-instance one as the inventory modules do; a gateway keeps no values itself, so separate
 * gateways still work on the same table.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.SharedPreferences.DI;

/// <summary>Hands out a new gateway to the one table at every request.</summary>
public interface ISharedPreferencesDataModule
{
    IProvider<ISharedPreferencesGateway> GetSharedPreferencesGatewayProvider();
}

/// <inheritdoc cref="ISharedPreferencesDataModule"/>
public sealed class SharedPreferencesDataModule(IDatabaseCoreModule databaseCoreModule) : ISharedPreferencesDataModule
{
    private readonly Provider<ISharedPreferencesGateway> _gatewayProvider =
        new(() => new SharedPreferencesGateway(databaseCoreModule.GetDatabaseProvider().Provide()));

    public IProvider<ISharedPreferencesGateway> GetSharedPreferencesGatewayProvider() => _gatewayProvider;
}
