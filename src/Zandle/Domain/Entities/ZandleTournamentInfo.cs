namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A tournament's texts in the player's language, and its pictures.</summary>
public sealed record ZandleTournamentInfo(
    string TournamentId, string Name, string Description, string Announce, string Cover, string Icon, int Priority);
