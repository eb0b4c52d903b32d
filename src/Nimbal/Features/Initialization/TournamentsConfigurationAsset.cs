/*
 * Models the tournaments file as a tree: a tournament holds its details, texts and leaderboards,
 * and each leaderboard holds its rewards.
 */
namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The tournaments with their texts, leaderboards and rewards.</summary>
public sealed record TournamentsConfigurationAsset(IReadOnlyList<TournamentConfiguration> Tournaments);

public sealed record TournamentConfiguration(
    string TournamentId,
    string TournamentClass,
    string TournamentFamily,
    TournamentDetails TournamentDetails,
    IReadOnlyList<TournamentLocalization> TournamentLocalizations,
    IReadOnlyList<TournamentLeaderboard> TournamentLeaderboards);

public sealed record TournamentDetails(string Cover, string Icon, int Priority);

public sealed record TournamentLocalization(string Language, string Name, string Description, string Announce);

/// <summary>
/// The game and the property identify a leaderboard within its tournament, so a pair should occur
/// there only once.
/// </summary>
public sealed record TournamentLeaderboard(
    string GameId,
    string GamePropertyId,
    TournamentLeaderboardSortingOrderId SortingOrderId,
    int Size,
    IReadOnlyList<TournamentLeaderboardReward> Rewards);

/// <summary>
/// The type says which of the two nullable ids counts. An Amount that is left out parses as 0, and
/// GetAmount turns 0 or -3 into 1 but leaves 5 as it is.
/// </summary>
public sealed record TournamentLeaderboardReward(
    RewardTypeId RewardTypeId,
    string? RewardCatalogItemId,
    string? RewardCurrencyId,
    int StartPlace,
    int EndPlace,
    int Amount)
{
    /// <summary>Nobody wins nothing.</summary>
    public int GetAmount() => Math.Max(Amount, 1);
}

public enum RewardTypeId : byte
{
    CatalogItem = 0,
    Currency = 1,
}

public enum TournamentLeaderboardSortingOrderId : byte
{
    Asc = 0,
    Desc = 1,
}
