namespace Kestrova.Zandle.Domain.Entities;

/// <summary>How far a player's season has been dealt with.</summary>
public enum ZandleTournamentPlayerResultState
{
    /// <summary>The rewards are granted, but the player has not seen them yet.</summary>
    Processed = 0,
    Confirmed = 1,
}
