namespace Kestrova.Nimbal.Core.Entities;

/// <summary>All rewards of a place in one leaderboard of a season, as one cloud document holds them.</summary>
public readonly record struct PlainTournamentPlayerRewards(
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    string GameId,
    string GamePropertyId,
    int Place,
    IReadOnlyList<PlainReward> Rewards,
    long ReceivedAt)
{
    public TournamentPlayerRewardGroupId GetGroupId() =>
        new(UserId, TournamentId, TournamentSeasonId, GameId, GamePropertyId, Place);

    public bool Equals(PlainTournamentPlayerRewards other) => GetGroupId() == other.GetGroupId();

    public override int GetHashCode() => GetGroupId().GetHashCode();
}
