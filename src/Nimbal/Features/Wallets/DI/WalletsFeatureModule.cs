/*
 * Wires the wallets feature together: it gathers the database, preferences, client gateway, local
 * repository and use cases from other modules and hands them to WalletsService. The constructor
 * only stores a factory inside a provider, and GetWalletsServiceProvider returns that same
 * provider on each call, so callers reach the service by calling Provide on it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.SharedPreferences.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.Users.DI;
using Kestrova.Nimbal.Domain.Wallets.DI;

namespace Kestrova.Nimbal.Features.Wallets.DI;

/// <summary>Hands out the wallets service.</summary>
public interface IWalletsFeatureModule
{
    IProvider<IWalletsService> GetWalletsServiceProvider();
}

/// <inheritdoc cref="IWalletsFeatureModule"/>
public sealed class WalletsFeatureModule : IWalletsFeatureModule
{
    private readonly SingleInstanceProvider<IWalletsService> _walletsServiceProvider;

    public WalletsFeatureModule(
        IDatabaseCoreModule databaseCoreModule,
        ISharedPreferencesDataModule sharedPreferencesDataModule,
        IClientDataModule clientDataModule,
        ILocalWalletsDataModule localWalletsDataModule,
        IRemoteWalletsDataModule remoteWalletsDataModule,
        IWalletsDomainModule walletsDomainModule,
        IUsersDomainModule usersDomainModule)
    {
        // The other modules' providers are asked inside the factory, so their Provide calls wait
        // until it runs. The arguments are positional and must keep the order of the
        // WalletsService constructor.
        _walletsServiceProvider = new(() => new WalletsService(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            sharedPreferencesDataModule.GetSharedPreferencesGatewayProvider().Provide(),
            clientDataModule.GetClientGatewayProvider().Provide(),
            localWalletsDataModule.GetLocalWalletsRepositoryProvider().Provide(),
            usersDomainModule.GetPullClientWalletsUseCaseProvider().Provide(),
            usersDomainModule.GetPushClientWalletsUseCaseProvider().Provide(),
            walletsDomainModule.GetEditBalanceUseCaseProvider().Provide()));
    }

    public IProvider<IWalletsService> GetWalletsServiceProvider() => _walletsServiceProvider;
}
