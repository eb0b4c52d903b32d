/*
 * Wires the inventory service to the gateway, repository and use cases it needs. The module's
 * constructor stores a delegate that builds InventoryService, and the getter hands out the
 * provider around that delegate, so callers ask the provider for the service instead of building
 * one.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Inventory.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;

namespace Kestrova.Nimbal.Features.Inventory.DI;

/// <summary>Hands out the inventory service.</summary>
public interface IInventoryFeatureModule
{
    IProvider<IInventoryService> GetInventoryServiceProvider();
}

/// <inheritdoc cref="IInventoryFeatureModule"/>
public sealed class InventoryFeatureModule : IInventoryFeatureModule
{
    private readonly SingleInstanceProvider<IInventoryService> _inventoryServiceProvider;

    public InventoryFeatureModule(
        IClientDataModule clientDataModule,
        ILocalInventoryDataModule localInventoryDataModule,
        IInventoryDomainModule inventoryDomainModule)
    {
        // The Provide calls stand inside the delegate, so the other modules are asked for their
        // parts when the provider runs it, not when the delegate is created.
        _inventoryServiceProvider = new(() => new InventoryService(
            clientDataModule.GetClientGatewayProvider().Provide(),
            localInventoryDataModule.GetLocalInventoryItemsRepositoryProvider().Provide(),
            inventoryDomainModule.GetPullInventoryUseCaseProvider().Provide(),
            inventoryDomainModule.GetPushInventoryUseCaseProvider().Provide(),
            inventoryDomainModule.GetAddInventoryItemUseCaseProvider().Provide(),
            inventoryDomainModule.GetGetRemoteInventoryUseCaseProvider().Provide()));
    }

    public IProvider<IInventoryService> GetInventoryServiceProvider() => _inventoryServiceProvider;
}
