using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Authorization;

/// <summary>Turns the cloud core's profile into the framework's.</summary>
public sealed class CloudAuthProfileMapper : IMapper<AuthProfile, CloudAuthProfile>
{
    public CloudAuthProfile Map(AuthProfile input) => new(input.UserId, input.Name, input.Avatar, input.Email);
}
