/*
 * Wires the balance edit to its local wallet repository and hands it out through one provider held
 * by the module.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Wallets.DI;

namespace Kestrova.Nimbal.Domain.Wallets.DI;

/// <summary>Makes the operations on balances.</summary>
public interface IWalletsDomainModule
{
    IProvider<IEditBalanceUseCase> GetEditBalanceUseCaseProvider();
}

/// <inheritdoc cref="IWalletsDomainModule"/>
public sealed class WalletsDomainModule : IWalletsDomainModule
{
    private readonly Provider<IEditBalanceUseCase> _editBalanceUseCaseProvider;

    public WalletsDomainModule(ILocalWalletsDataModule localWalletsDataModule)
    {
        // The repository is looked up inside the lambda, so that happens when the provider runs
        // it, not as a step of this constructor.
        _editBalanceUseCaseProvider = new(() => new EditBalanceUseCase(
            localWalletsDataModule.GetLocalWalletsRepositoryProvider().Provide()));
    }

    public IProvider<IEditBalanceUseCase> GetEditBalanceUseCaseProvider() => _editBalanceUseCaseProvider;
}
