namespace Kestrova.Zandle.Domain.Entities;

/// <summary>One season of a tournament; its dates are universal time.</summary>
public sealed record ZandleTournamentSeason(
    string Id,
    int Index,
    string TournamentId,
    ZandleTournamentSeasonState State,
    int GroupTimeOffset,
    DateTime AnnounceDate,
    DateTime StartDate,
    DateTime EndDate);
