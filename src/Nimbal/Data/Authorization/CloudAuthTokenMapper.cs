/*
 * Copies the user id and leaves the method to the injected mapper, whose exception for an
 * unsupported method also stops this mapping.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Authorization;

/// <summary>Turns the cloud core's token into the framework's.</summary>
public sealed class CloudAuthTokenMapper(IMapper<AuthMethod, CloudAuthMethod> methodMapper) : IMapper<AuthToken, CloudAuthToken>
{
    public CloudAuthToken Map(AuthToken input) => new(input.UserId, methodMapper.Map(input.Method));
}
