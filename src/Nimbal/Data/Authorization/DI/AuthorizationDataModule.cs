/*
 * Wires the cloud core's manager and authorization to the token and profile mappers behind one
 * gateway provider.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Authorization.DI;

/// <summary>Builds the one gateway to the cloud sign-in.</summary>
public sealed class AuthorizationDataModule(ICloudCoreModule cloudCoreModule) : IAuthorizationDataModule
{
    /// <summary>
    /// The construction is handed over as a factory, so SingleInstanceProvider decides when the two
    /// cloud core providers are asked for their objects.
    /// </summary>
    private readonly SingleInstanceProvider<ICloudAuthorizationGateway> _gatewayProvider =
        new(() => new CloudAuthorizationGateway(
            cloudCoreModule.GetCloudManagerProvider().Provide(),
            cloudCoreModule.GetCloudAuthorizationProvider().Provide(),
            new CloudAuthTokenMapper(new CloudAuthMethodMapper()),
            new CloudAuthProfileMapper()));

    public IProvider<ICloudAuthorizationGateway> GetCloudAuthorizationGatewayProvider() => _gatewayProvider;
}
