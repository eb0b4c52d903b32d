namespace Kestrova.Common.Domain.Entities;

/// <summary>A tournament, and the player's row in it.</summary>
public sealed class PlayerTournamentInfo(TournamentInfo tournament, TournamentPlayer? player)
{
    public TournamentInfo Tournament { get; } = tournament;

    public TournamentPlayer? Player { get; } = player;

    public bool HasPlayerInfo => Player is not null;
}
