/*
 * Spells the period names exactly as TournamentsPeriodsScheme.Ids does, so a text from here
 * matches a stored id; unknown exists just there.
 */
namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>How often a tournament starts a season.</summary>
public static class TournamentPeriods
{
    public const string None = "none";
    public const string OnceInDay = "once_in_a_day";
    public const string OnceInWeek = "once_in_a_week";
    public const string OnceInMonth = "once_in_a_month";
    public const string OnceInYear = "once_in_a_year";
}
