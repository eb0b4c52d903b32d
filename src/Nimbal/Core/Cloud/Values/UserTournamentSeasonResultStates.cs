namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>How far a user's season result has been handled.</summary>
public static class UserTournamentSeasonResultStates
{
    public const string Pending = "pending";
    public const string Processed = "processed";
    public const string Confirmed = "confirmed";
}
