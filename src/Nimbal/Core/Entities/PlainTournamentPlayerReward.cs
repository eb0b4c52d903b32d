namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One reward of a place in one leaderboard of a season, by its ids.</summary>
public readonly record struct PlainTournamentPlayerReward(
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    string GameId,
    string GamePropertyId,
    int Place,
    PlainReward Reward,
    long ReceivedAt)
{
    public PlainTournamentPlayerReward(TournamentPlayerReward reward)
        : this(
            reward.UserId, reward.TournamentId, reward.TournamentSeasonId, reward.GameId, reward.GamePropertyId,
            reward.Place, new PlainReward(reward.Reward), reward.ReceivedAt)
    {
    }
}
