namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What certain places of one leaderboard win.</summary>
public readonly record struct TournamentReward(
    string TournamentId, string GameId, string GamePropertyId, RewardPlaceRange PlaceRange, Reward Reward);
