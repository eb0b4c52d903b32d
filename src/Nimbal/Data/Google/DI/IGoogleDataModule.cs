using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.Google.DI;

/// <summary>Hands out the one Google gateway.</summary>
public interface IGoogleDataModule
{
    IProvider<IGoogleGateway> GetGoogleGatewayProvider();
}
