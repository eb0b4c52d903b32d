namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A player's row among the best of all time.</summary>
/// <param name="Position">The place, from 1.</param>
public sealed record LeaderboardUserViewModel(UserViewModel User, int Score, int Position);
