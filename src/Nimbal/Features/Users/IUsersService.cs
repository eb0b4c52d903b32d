/*
 * Offers lookups of a player's profile, null when none is stored, and a leaderboard ranked by one
 * game property.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Users;

/// <summary>Profiles of players and the leaderboard.</summary>
public interface IUsersService
{
    Task<UserProfile?> GetMyUserProfile(DataSource source);

    Task<UserProfile?> GetUserProfile(string userId, DataSource source);

    Task<IReadOnlyList<LeaderboardUser>> GetLeaderboard(LeaderboardSettings settings, DataSource source);
}
