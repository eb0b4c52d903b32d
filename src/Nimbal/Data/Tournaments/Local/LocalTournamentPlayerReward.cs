/*
 * Holds rewards in a full form for reading and a plain form by ids for writing, and signs them.
 * Both forms are reduced to the plain reward before signing, so a token made on writing can be
 * checked on reading.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>A row of TOURNAMENTS_PLAYERS_REWARDS.</summary>
public readonly record struct LocalTournamentPlayerReward(TournamentPlayerReward Reward, bool IsDirty, string Token)
{
    public TournamentPlayerRewardGroupId GetGroupId() => Reward.GetGroupId();
}

/// <summary>The same by its ids, for writing.</summary>
public readonly record struct LocalPlainTournamentPlayerReward(PlainTournamentPlayerReward Reward, string Token, bool IsDirty);

/// <summary>What is signed of a reward.</summary>
public readonly record struct LocalTournamentPlayerRewardTokenSource(
    string TournamentId, string TournamentSeasonId, string GameId, string GamePropertyId, PlainReward Reward)
{
    /// <summary>
    /// An id that is null leaves its place empty but keeps its separator. A currency reward of 50
    /// "coins" without a catalog item gives "t-s-g-p-2--coins-50".
    /// </summary>
    public override string ToString() =>
        $"{TournamentId}-{TournamentSeasonId}-{GameId}-{GamePropertyId}-{ConvertRewardTypeToInt(Reward.RewardType)}-"
        + $"{Reward.CatalogItemId}-{Reward.CurrencyId}-{Reward.Amount}";

    /// <summary>
    /// Fixed numbers of its own keep the signed text independent of the enumeration's order. A new
    /// reward type needs an entry here before it can be signed.
    /// </summary>
    private static int ConvertRewardTypeToInt(RewardType type) => type switch
    {
        RewardType.CatalogItem => 1,
        RewardType.Currency => 2,
        _ => throw new NotImplementedException($"{type} is not supported!"),
    };
}

/// <summary>Signs rewards and tells whether one was changed by hand.</summary>
public static class LocalTournamentPlayerRewardAuthenticator
{
    public static string CreateToken(PlainTournamentPlayerReward reward) => Identifier.CreateToken(CreateTokenSource(reward));

    /// <summary>
    /// Converts the full reward to its plain form first, since that is the form CreateToken signs.
    /// </summary>
    public static bool IsAuthentic(LocalTournamentPlayerReward reward) =>
        Identifier.IsTokenValid(reward.Token, CreateTokenSource(new(reward.Reward)));

    private static LocalTournamentPlayerRewardTokenSource CreateTokenSource(PlainTournamentPlayerReward reward) =>
        new(reward.TournamentId, reward.TournamentSeasonId, reward.GameId, reward.GamePropertyId, reward.Reward);
}
