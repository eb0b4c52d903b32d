namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>The unit of a season's duration.</summary>
public static class TournamentSeasonDurationTypes
{
    public const string Month = "month";
    public const string Week = "week";
    public const string Day = "day";
    public const string Hour = "hour";
}
