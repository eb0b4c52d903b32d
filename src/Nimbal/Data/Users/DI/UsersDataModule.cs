/*
 * Keeps one provider for the gateway, filled in the constructor with a factory, so callers of the
 * getter all receive the same provider and the making of the gateway is left to it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Users.DI;

/// <summary>Hands out the maker of names and avatars.</summary>
public interface IUsersDataModule
{
    IProvider<IUsersAttributesGeneratorGateway> GetUsersAttributesGeneratorGatewayProvider();
}

/// <inheritdoc cref="IUsersDataModule"/>
public sealed class UsersDataModule : IUsersDataModule
{
    private readonly SingleInstanceProvider<IUsersAttributesGeneratorGateway> _usersAttributesGeneratorGatewayProvider;

    public UsersDataModule()
    {
        _usersAttributesGeneratorGatewayProvider = new(() => new UsersAttributesGeneratorGateway());
    }

    public IProvider<IUsersAttributesGeneratorGateway> GetUsersAttributesGeneratorGatewayProvider() =>
        _usersAttributesGeneratorGatewayProvider;
}
