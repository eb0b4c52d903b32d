namespace Kestrova.Zandle.Domain.Entities;

/// <summary>Tells whether the player's place has changed since they last saw it.</summary>
public sealed record ZandleTournamentLeaderboardNotification(
    ZandleTournamentLeaderboardId LeaderboardId, int OldPlayerPosition, int CurrentPlayerPosition)
{
    public bool Active => OldPlayerPosition != CurrentPlayerPosition;
}
