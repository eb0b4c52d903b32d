namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What a place in a season won.</summary>
/// <param name="Id">The thing or the currency.</param>
/// <param name="Path">The thing's picture; empty for a currency.</param>
public sealed record ZandleTournamentPlayerReward(
    string Id,
    string Path,
    ZandleTournamentPlayerRewardType Type,
    int Amount,
    int Place,
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    string GameId,
    string GamePropertyId,
    DateTime ReceivedAt);
