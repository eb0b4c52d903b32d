/*
 * Gives the season states as compile-time texts, which lets them serve as case labels.
 */
namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>Where a tournament season stands.</summary>
public static class TournamentSeasonStates
{
    public const string None = "none";
    public const string Completed = "completed";
    public const string Running = "running";
    public const string Announced = "announced";
}
