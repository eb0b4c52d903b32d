namespace Kestrova.Common.Domain.Entities;

/// <summary>A league, who plays in it, and the player's own row.</summary>
public sealed class PlayerLeagueInfo(LeagueInfo league, LeaguePlayer? player, List<LeaguePlayer>? members)
{
    public LeagueInfo League { get; } = league;

    public LeaguePlayer? Player { get; } = player;

    public List<LeaguePlayer> Members { get; } = [.. members ?? []];
}
