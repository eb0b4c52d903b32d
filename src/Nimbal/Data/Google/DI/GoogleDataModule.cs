/*
 * Puts the gateway's construction behind a single-instance provider; sharing it costs nothing, as
 * GoogleGateway creates a new request for each sign-in.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Google.DI;

/// <summary>Builds the one Google gateway.</summary>
public sealed class GoogleDataModule : IGoogleDataModule
{
    private readonly SingleInstanceProvider<IGoogleGateway> _gatewayProvider = new(() => new GoogleGateway());

    public IProvider<IGoogleGateway> GetGoogleGatewayProvider() => _gatewayProvider;
}
