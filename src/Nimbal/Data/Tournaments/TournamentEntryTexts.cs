/*
 * Pairs the same enumerations with the ids used in the local database. Unlike the cloud tables in
 * TournamentDocumentTexts, most of these give Unknown an id of its own, so a value that could not
 * be read from the cloud can still be stored locally. A new enumeration value that comes from the
 * cloud and is kept locally needs a pair in both classes.
 */
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments;

/// <summary>How the local database writes the tournaments' enumerations.</summary>
public static class TournamentEntryTexts
{
    /// <summary>
    /// Unknown can be written here, whereas SeasonRewardDrafts drops such rewards before they go to
    /// the cloud.
    /// </summary>
    public static EnumTexts<RewardType> RewardTypes { get; } = new(
        (RewardType.CatalogItem, RewardsTypesScheme.Ids.CatalogItemId),
        (RewardType.Currency, RewardsTypesScheme.Ids.CurrencyId),
        (RewardType.Unknown, RewardsTypesScheme.Ids.UnknownId));

    /// <summary>
    /// The one table without a counterpart among the cloud texts. It has two values and no Unknown.
    /// </summary>
    public static EnumTexts<SortingOrder> SortingOrders { get; } = new(
        (SortingOrder.Asc, TournamentsLeaderboardsSortingOrdersScheme.Ids.AscId),
        (SortingOrder.Desc, TournamentsLeaderboardsSortingOrdersScheme.Ids.DescId));

    /// <summary>
    /// None and Unknown have separate ids, so a schedule with no period is not confused with one
    /// whose period was unreadable.
    /// </summary>
    public static EnumTexts<TournamentPeriod> Periods { get; } = new(
        (TournamentPeriod.None, TournamentsPeriodsScheme.Ids.NoneId),
        (TournamentPeriod.OnceInDay, TournamentsPeriodsScheme.Ids.OnceInDayId),
        (TournamentPeriod.OnceInWeek, TournamentsPeriodsScheme.Ids.OnceInWeekId),
        (TournamentPeriod.OnceInMonth, TournamentsPeriodsScheme.Ids.OnceInMonthId),
        (TournamentPeriod.OnceInYear, TournamentsPeriodsScheme.Ids.OnceInYearId),
        (TournamentPeriod.Unknown, TournamentsPeriodsScheme.Ids.UnknownId));

    /// <summary>
    /// Holds two states more than the cloud table, Failed and Unknown. Both can be kept on the
    /// device but have no text in a cloud document.
    /// </summary>
    public static EnumTexts<TournamentPlayerResultState> PlayerResultStates { get; } = new(
        (TournamentPlayerResultState.Pending, TournamentsPlayersResultsStatesScheme.Ids.PendingId),
        (TournamentPlayerResultState.Processed, TournamentsPlayersResultsStatesScheme.Ids.ProcessedId),
        (TournamentPlayerResultState.Confirmed, TournamentsPlayersResultsStatesScheme.Ids.ConfirmedId),
        (TournamentPlayerResultState.Failed, TournamentsPlayersResultsStatesScheme.Ids.FailedId),
        (TournamentPlayerResultState.Unknown, TournamentsPlayersResultsStatesScheme.Ids.UnknownId));

    /// <summary>
    /// The cloud table has the same four lengths; an unfamiliar text falls back to Unknown there
    /// and is stored under the last id here.
    /// </summary>
    public static EnumTexts<TournamentSeasonDurationType> SeasonDurationTypes { get; } = new(
        (TournamentSeasonDurationType.Month, TournamentsSeasonsDurationsTypesScheme.Ids.MonthId),
        (TournamentSeasonDurationType.Week, TournamentsSeasonsDurationsTypesScheme.Ids.WeekId),
        (TournamentSeasonDurationType.Day, TournamentsSeasonsDurationsTypesScheme.Ids.DayId),
        (TournamentSeasonDurationType.Hour, TournamentsSeasonsDurationsTypesScheme.Ids.HourId),
        (TournamentSeasonDurationType.Unknown, TournamentsSeasonsDurationsTypesScheme.Ids.UnknownId));

    /// <summary>A season without a state is never stored.</summary>
    public static EnumTexts<TournamentSeasonState> SeasonStates { get; } = new(
        (TournamentSeasonState.Announced, TournamentsSeasonsStatesScheme.Ids.AnnouncedId),
        (TournamentSeasonState.Running, TournamentsSeasonsStatesScheme.Ids.RunningId),
        (TournamentSeasonState.Completed, TournamentsSeasonsStatesScheme.Ids.CompletedId),
        (TournamentSeasonState.Unknown, TournamentsSeasonsStatesScheme.Ids.UnknownId));
}
