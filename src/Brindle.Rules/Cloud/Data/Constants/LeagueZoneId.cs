namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>Where a place in a league leads at the season's end.</summary>
public static class LeagueZoneId
{
    public const string Up = "up";

    public const string Down = "down";

    public const string Safe = "safe";
}
