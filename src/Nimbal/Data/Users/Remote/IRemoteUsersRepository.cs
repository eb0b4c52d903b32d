using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Users as the cloud keeps them, without statistics.</summary>
public interface IRemoteUsersRepository
{
    Task<RemoteUser?> GetRemoteUser(string userId);

    Task AddRemoteUser(User user);

    Task CreateRemoteUser(UserRawData user);
}
