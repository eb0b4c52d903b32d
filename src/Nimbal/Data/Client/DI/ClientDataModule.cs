/*
 * Declares and implements the access to the client gateway, built over the database module's
 * database. The getter returns the same provider on each call, and the gateway's construction is
 * passed to it as a factory.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Client.DI;

/// <summary>Hands out the record of who plays on this device.</summary>
public interface IClientDataModule
{
    IProvider<IClientGateway> GetClientGatewayProvider();
}

/// <inheritdoc cref="IClientDataModule"/>
public sealed class ClientDataModule : IClientDataModule
{
    private readonly SingleInstanceProvider<IClientGateway> _clientGatewayProvider;

    public ClientDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        _clientGatewayProvider = new(() => new ClientGateway(databaseCoreModule.GetDatabaseProvider().Provide()));
    }

    public IProvider<IClientGateway> GetClientGatewayProvider() => _clientGatewayProvider;
}
