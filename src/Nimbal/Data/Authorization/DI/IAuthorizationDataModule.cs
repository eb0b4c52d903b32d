using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.Authorization.DI;

/// <summary>Hands out the one gateway to the cloud sign-in.</summary>
public interface IAuthorizationDataModule
{
    IProvider<ICloudAuthorizationGateway> GetCloudAuthorizationGatewayProvider();
}
