namespace Kestrova.Common.Domain.Entities;

/// <summary>The best players of all time, best first.</summary>
/// <param name="MyUser">The player's own row.</param>
/// <param name="IsMyUserInBestPlayers">Whether the list has that row too.</param>
public sealed record NimbalLeaderboard<TUser, TScore>(
    List<NimbalLeaderboardUser<TUser, TScore>> BestPlayers, NimbalLeaderboardUser<TUser, TScore> MyUser, bool IsMyUserInBestPlayers);
