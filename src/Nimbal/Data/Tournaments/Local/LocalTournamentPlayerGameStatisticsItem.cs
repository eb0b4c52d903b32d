/*
 * Carries a season statistic together with its token and its dirty mark, and pairs it with a
 * player for ranking. The shortcuts reach through the nested entities, so that repositories need
 * not know their layout. A local change goes through CreateChanged, which signs the item and marks
 * it dirty in one step.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>A row of TOURNAMENTS_PLAYERS_GAMES_STATISTICS.</summary>
public readonly record struct LocalTournamentPlayerGameStatisticsItem(
    TournamentPlayerGameStatisticsItem TournamentPlayerGameStatisticsItem, string Token, bool IsDirty)
{
    public string UserId => TournamentPlayerGameStatisticsItem.StatisticsItem.UserId;

    public string GameId => TournamentPlayerGameStatisticsItem.StatisticsItem.GameId;

    public GamePropertyValue GamePropertyValue => TournamentPlayerGameStatisticsItem.StatisticsItem.GamePropertyValue;

    /// <summary>A changed row, signed for this device.</summary>
    public static LocalTournamentPlayerGameStatisticsItem CreateChanged(TournamentPlayerGameStatisticsItem item) =>
        new(item, LocalTournamentPlayerGameStatisticsItemAuthenticator.CreateToken(item), IsDirty: true);

    /// <summary>
    /// Leaves out the token and the dirty mark: a dirty and a clean row with the same statistic are
    /// equal. Comparing rows therefore doesn't show whether one still has to be pushed.
    /// </summary>
    public bool Equals(LocalTournamentPlayerGameStatisticsItem other) =>
        TournamentPlayerGameStatisticsItem == other.TournamentPlayerGameStatisticsItem;

    public override int GetHashCode() => TournamentPlayerGameStatisticsItem.GetHashCode();
}

/// <summary>A statistic with the player whose it is, as leaderboards rank it.</summary>
public readonly record struct LocalTournamentPlayerGameStatisticsResult(
    TournamentPlayer Player, LocalTournamentPlayerGameStatisticsItem StatisticsItem)
{
    public string UserId => Player.Player.UserId;

    public GamePropertyValue GamePropertyValue => StatisticsItem.GamePropertyValue;
}
