namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What a player did in a season.</summary>
public sealed record ZandleTournamentPlayerProfile(ZandleTournamentPlayer Player, ZandleUserStatistics GameStatistics);
