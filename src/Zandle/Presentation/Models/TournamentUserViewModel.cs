namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A player's row in the tournament.</summary>
/// <param name="Position">The place, from 1.</param>
public sealed record TournamentUserViewModel(UserViewModel User, int Position, int Score);
