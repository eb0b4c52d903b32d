using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.Facebook.DI;

/// <summary>Hands out the one social-network gateway.</summary>
public interface IFacebookDataModule
{
    IProvider<IFacebookGateway> GetFacebookGatewayProvider();
}
