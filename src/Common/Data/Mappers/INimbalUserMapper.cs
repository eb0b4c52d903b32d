using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Turns the back end's players into the game's.</summary>
public interface INimbalUserMapper<out T>
    where T : NimbalUser
{
    T Map(UserProfile profile);

    T Map(User user);
}
