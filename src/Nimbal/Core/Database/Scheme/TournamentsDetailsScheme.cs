namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_DETAILS and its columns.</summary>
public static class TournamentsDetailsScheme
{
    public const string TableName = "TOURNAMENTS_DETAILS";

    public const string TournamentId = "TOURNAMENT_ID";
    public const string Cover = "COVER";
    public const string Icon = "ICON";
    public const string Priority = "PRIORITY";
}
