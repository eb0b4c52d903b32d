/*
 * Creates the gateway through a SingleInstanceProvider, so that callers share one gateway and with
 * it the state of one initializer.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Facebook.DI;

/// <summary>Builds the one social-network gateway.</summary>
public sealed class FacebookDataModule : IFacebookDataModule
{
    private readonly SingleInstanceProvider<IFacebookGateway> _gatewayProvider = new(() => new FacebookGateway());

    public IProvider<IFacebookGateway> GetFacebookGatewayProvider() => _gatewayProvider;
}
