namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A season's result and what it won, if anything.</summary>
public readonly record struct TournamentPlayerResultReward(TournamentPlayerResult Result, TournamentPlayerReward? Reward);
