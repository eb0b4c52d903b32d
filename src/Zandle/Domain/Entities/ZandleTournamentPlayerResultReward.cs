namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A season's result with one of its rewards, if it won any.</summary>
public sealed record ZandleTournamentPlayerResultReward(ZandleTournamentPlayerResult Result, ZandleTournamentPlayerReward? Reward);
