using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Reads players as the game's own user records. A player that cannot be read fails the task.</summary>
public interface INimbalUsersRepository<TUser>
    where TUser : NimbalUser
{
    Task<TUser> GetMyUser(LoadingMode loadingMode);

    Task<TUser> GetUser(string userId, LoadingMode loadingMode);
}
