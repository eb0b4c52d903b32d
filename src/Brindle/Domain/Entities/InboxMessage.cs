/*
 * Carries one inbox message with its optional awards, tournament and leagues, all set once by the
 * constructor. The Has properties tell which parts are present, and the index properties reduce
 * the leagues to plain numbers, so that readers needn't test for null themselves.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A message from the cloud, and what it awards.</summary>
/// <param name="place">The first place that it awards; 0 for none.</param>
/// <param name="prevLeagueInfo">The league before a season ended.</param>
/// <param name="activeLeagueInfo">The league after it.</param>
public sealed class InboxMessage(
    string id, string title, string message, int place, InboxMessageVariant messageVariant, List<ScoreAmount>? score, List<CatalogItem>? inventory, List<CurrencyAmount>? currencies, BaseTournamentInfo? tournamentInfo, BaseLeagueInfo? prevLeagueInfo, BaseLeagueInfo? activeLeagueInfo)
{
    public string Id { get; } = id;

    public string Title { get; } = title;

    public string Message { get; } = message;

    public int Place { get; } = place;

    public InboxMessageVariant MessageVariant { get; } = messageVariant;

    public List<ScoreAmount>? Score { get; } = score;

    public List<CatalogItem>? Inventory { get; } = inventory;

    public List<CurrencyAmount>? Currencies { get; } = currencies;

    public BaseTournamentInfo? TournamentInfo { get; } = tournamentInfo;

    public BaseLeagueInfo? PrevLeagueInfo { get; } = prevLeagueInfo;

    public BaseLeagueInfo? ActiveLeagueInfo { get; } = activeLeagueInfo;

    /// <summary>
    /// The pattern fails for null as well as for an empty list, so true means that Score can be
    /// read without a null check.
    /// </summary>
    public bool HasScore => Score is { Count: > 0 };

    public bool HasInvnentory => Inventory is { Count: > 0 };

    public bool HasCurrencies => Currencies is { Count: > 0 };

    public bool HasTournamentInfo => TournamentInfo is not null;

    public bool HasPrevLeagueInfo => PrevLeagueInfo is not null;

    public bool HasActiveLeagueInfo => ActiveLeagueInfo is not null;

    public int ActiveLeagueIndex => ActiveLeagueInfo?.Index ?? 0;

    /// <summary>
    /// Falls back to the active league when no earlier one is given: with only an active index of 4
    /// both are 4, which reads as no change. With neither league both are 0.
    /// </summary>
    public int PrevLeagueIndex => PrevLeagueInfo?.Index ?? ActiveLeagueIndex;
}
