/*
 * Pairs enumeration values with the texts used in cloud documents. The repositories and draft
 * builders use the tables both ways: GetText for writing and filtering, GetValue with a fallback
 * for reading. Unknown has no pair in these tables, since it is what the readers fall back to.
 */
using Kestrova.Nimbal.Core.Cloud.Values;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments;

/// <summary>How cloud documents write the tournaments' enumerations.</summary>
public static class TournamentDocumentTexts
{
    /// <summary>
    /// The full name is needed because this property hides the class of the same name.
    /// </summary>
    public static EnumTexts<RewardType> RewardTypes { get; } = new(
        (RewardType.CatalogItem, Core.Cloud.Values.RewardTypes.CatalogItem),
        (RewardType.Currency, Core.Cloud.Values.RewardTypes.Currency));

    /// <summary>
    /// None is a stored period of its own, distinct from a text that cannot be read.
    /// </summary>
    public static EnumTexts<TournamentPeriod> Periods { get; } = new(
        (TournamentPeriod.None, TournamentPeriods.None),
        (TournamentPeriod.OnceInDay, TournamentPeriods.OnceInDay),
        (TournamentPeriod.OnceInWeek, TournamentPeriods.OnceInWeek),
        (TournamentPeriod.OnceInMonth, TournamentPeriods.OnceInMonth),
        (TournamentPeriod.OnceInYear, TournamentPeriods.OnceInYear));

    /// <summary>
    /// Failed has no text here, though TournamentEntryTexts has an id for it.
    /// </summary>
    public static EnumTexts<TournamentPlayerResultState> PlayerResultStates { get; } = new(
        (TournamentPlayerResultState.Pending, UserTournamentSeasonResultStates.Pending),
        (TournamentPlayerResultState.Processed, UserTournamentSeasonResultStates.Processed),
        (TournamentPlayerResultState.Confirmed, UserTournamentSeasonResultStates.Confirmed));

    public static EnumTexts<TournamentSeasonDurationType> SeasonDurationTypes { get; } = new(
        (TournamentSeasonDurationType.Month, TournamentSeasonDurationTypes.Month),
        (TournamentSeasonDurationType.Week, TournamentSeasonDurationTypes.Week),
        (TournamentSeasonDurationType.Day, TournamentSeasonDurationTypes.Day),
        (TournamentSeasonDurationType.Hour, TournamentSeasonDurationTypes.Hour));

    /// <summary>
    /// None is listed so that Read can recognise a season still without a state, which
    /// GetLastRemoteTournamentSeason passes over.
    /// </summary>
    public static EnumTexts<TournamentSeasonState> SeasonStates { get; } = new(
        (TournamentSeasonState.None, TournamentSeasonStates.None),
        (TournamentSeasonState.Announced, TournamentSeasonStates.Announced),
        (TournamentSeasonState.Running, TournamentSeasonStates.Running),
        (TournamentSeasonState.Completed, TournamentSeasonStates.Completed));
}
