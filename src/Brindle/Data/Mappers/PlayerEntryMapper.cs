/*
 * Builds player rows from leaderboard, league and profile data, missing names, avatars and
 * countries becoming empty text. Results that hold a player preview share the private overload.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerEntryMapper
{
    /// <summary>
    /// A missing preview is replaced by an empty one, so a row is still made; the user id comes
    /// from the result itself.
    /// </summary>
    public static PlayerEntry Map(LeaderboardPlayerData player) => Map(player.Player ?? new(), player.UserId, leagueId: "");

    public static PlayerEntry Map(LeaguePlayerResultData player, string? leagueId) => Map(player.Player ?? new(), player.UserId, leagueId ?? "");

    /// <summary>
    /// The creation time also serves as the update time, and the league stays empty.
    /// </summary>
    public static PlayerEntry Map(GroupedLeaderboardPlayerData player) => new(
        player.PlayerId ?? "",
        player.UserId ?? "",
        player.DisplayName ?? "",
        player.Avatar ?? "",
        player.Location ?? "",
        LeagueId: "",
        player.CreatedAt,
        UpdatedAt: player.CreatedAt);

    public static PlayerEntry Map(PlayerData player) => new(
        player.PlayerId,
        player.UserId,
        player.DisplayName ?? "",
        player.Avatar ?? "",
        player.UserCountry ?? "",
        player.League?.Id ?? "",
        player.CreatedAt,
        player.UpdatedAt);

    /// <summary>
    /// Both times are written as 0, which CloudTime.ToDate reads as the start of the Unix epoch.
    /// </summary>
    private static PlayerEntry Map(PlayerPreviewData player, string? userId, string leagueId) => new(
        player.Id,
        userId ?? "",
        player.DisplayName ?? "",
        player.AvatarUrl ?? "",
        player.Location ?? "",
        leagueId,
        CreatedAt: 0,
        UpdatedAt: 0);
}
