/*
 * Hands changes to the user's account to the cloud users repository. The returned tasks are the
 * repository's own, so its failures reach the caller.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class UsersModel : IUsersModel
{
    private readonly ICloudUsersRepository _usersRepository = new CloudUsersRepository();

    public Task UpdateUser(string userName, string avatar, string country) => _usersRepository.UpdateUser(userName, avatar, country);

    public Task DeleteUser() => _usersRepository.DeleteUser();
}
