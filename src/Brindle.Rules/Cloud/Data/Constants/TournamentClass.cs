namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>How long a tournament runs, or what it belongs to.</summary>
public static class TournamentClass
{
    public const string Daily = "daily";

    public const string Monthly = "monthly";

    public const string League = "league";

    public const string Weekly = "weekly";
}
