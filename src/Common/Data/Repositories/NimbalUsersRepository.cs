/*
 * Fetches player profiles from the Nimbal users service and turns them into the game's own user
 * type: each call maps the loading mode to the service's data source, awaits the profile and hands
 * it through HandleUserResult to the injected mapper.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Users;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NimbalUsersRepository<TUser>(INimbalUserMapper<TUser> nimbalUserMapper, INimbalApplication nimbalApplication) : INimbalUsersRepository<TUser>
    where TUser : NimbalUser
{
    private readonly IUsersService _usersService = nimbalApplication.GetUsersService();
    private readonly NimbalDataSourceMapper _dataSourceMapper = new();

    public async Task<TUser> GetMyUser(LoadingMode loadingMode) =>
        HandleUserResult(await _usersService.GetMyUserProfile(_dataSourceMapper.Map(loadingMode)));

    public async Task<TUser> GetUser(string userId, LoadingMode loadingMode) =>
        HandleUserResult(await _usersService.GetUserProfile(userId, _dataSourceMapper.Map(loadingMode)));

    /// <summary>
    /// A null profile becomes an InvalidOperationException, so the caller gets a mapped user or a
    /// failed task.
    /// </summary>
    private TUser HandleUserResult(UserProfile? profile) =>
        nimbalUserMapper.Map(profile ?? throw new InvalidOperationException("There is no such player."));
}
