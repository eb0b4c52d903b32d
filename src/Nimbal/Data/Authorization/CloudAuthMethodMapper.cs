/*
 * Translates the enum arm by arm, so the two enums may differ in their numeric values.
 * CloudAuthTokenMapper uses it for a token's method. A value without an arm throws
 * NotImplementedException, so a method added to AuthMethod needs one here.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Authorization;

/// <summary>Turns the cloud core's sign-in method into the framework's.</summary>
public sealed class CloudAuthMethodMapper : IMapper<AuthMethod, CloudAuthMethod>
{
    public CloudAuthMethod Map(AuthMethod input) => input switch
    {
        AuthMethod.None => CloudAuthMethod.None,
        AuthMethod.Anonymously => CloudAuthMethod.Anonymously,
        AuthMethod.Google => CloudAuthMethod.Google,
        AuthMethod.Facebook => CloudAuthMethod.Facebook,
        AuthMethod.Email => CloudAuthMethod.Email,
        AuthMethod.Unknown => CloudAuthMethod.Unknown,
        _ => throw new NotImplementedException($"CloudAuthMethodFromAuthMethodMapper.Map: {input} is not supported!"),
    };
}
