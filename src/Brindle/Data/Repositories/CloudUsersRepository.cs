using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class CloudUsersRepository : ICloudUsersRepository
{
    public Task UpdateUser(string userName, string avatar, string? country) => throw new NotImplementedException();

    public Task DeleteUser() => throw new NotImplementedException();
}
