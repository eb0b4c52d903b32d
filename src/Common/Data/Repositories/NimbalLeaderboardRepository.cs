/*
 * Loads a leaderboard from the Nimbal users service and picks out the current player's row. The
 * injected mappers turn the caller's properties into a request form and each returned row into a
 * typed one; the order of the rows is kept.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Users;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NimbalLeaderboardRepository<TProperties, TUser, TScore>(
    INimbalLeaderboardUserMapper<TUser, TScore> leaderboardUserMapper,
    INimbalGetLeaderboardFormMapper<TProperties> leaderboardFormMapper,
    INimbalApplication nimbalApplication) : INimbalLeaderboardRepository<TProperties, TUser, TScore>
    where TUser : NimbalUser
{
    private readonly IUsersService _usersService = nimbalApplication.GetUsersService();
    private readonly IAuthorizationService _authorizationService = nimbalApplication.GetAuthorizationService();
    private readonly NimbalDataSourceMapper _dataSourceMapper = new();

    public async Task<NimbalLeaderboard<TUser, TScore>> GetLeaderboard(TProperties properties, LoadingMode loadingMode)
    {
        var rows = await _usersService.GetLeaderboard(leaderboardFormMapper.Map(properties), _dataSourceMapper.Map(loadingMode));

        // Made a list because it is used twice: as part of the result and for the search below.
        List<NimbalLeaderboardUser<TUser, TScore>> players = [.. rows.Select(leaderboardUserMapper.Map)];

        // The back end adds the player's row to the best ones when it is not among them.
        var myId = _authorizationService.GetClientUserId();
        // First relies on the player's row being present and throws InvalidOperationException when
        // no id matches.
        return new(players, players.First(row => row.User.Id == myId), IsMyUserInBestPlayers: true);
    }
}
