using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Ranks the users that this device knows.</summary>
public interface ILeaderboardUsersRepository
{
    /// <summary>The best rows; a player who is not among them follows with an estimated position.</summary>
    IReadOnlyList<LeaderboardUser> GetLeaderboard(GetLeaderboardArgs args);
}
