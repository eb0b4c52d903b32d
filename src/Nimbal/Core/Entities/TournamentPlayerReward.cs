namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What a player won for a place in one leaderboard of a season.</summary>
public readonly record struct TournamentPlayerReward(
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    string GameId,
    string GamePropertyId,
    int Place,
    Reward Reward,
    long ReceivedAt)
{
    public TournamentPlayerRewardGroupId GetGroupId() =>
        new(UserId, TournamentId, TournamentSeasonId, GameId, GamePropertyId, Place);
}
