/*
 * Lists the columns for tournament texts by language. Catalog items call their heading TITLE, here
 * it is NAME, and ANNOUNCE has no counterpart there.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_LOCALIZATIONS and its columns.</summary>
public static class TournamentsLocalizationsScheme
{
    public const string TableName = "TOURNAMENTS_LOCALIZATIONS";

    public const string TournamentId = "TOURNAMENT_ID";
    public const string Language = "LANGUAGE";
    public const string Name = "NAME";
    public const string Description = "DESCRIPTION";
    public const string Announce = "ANNOUNCE";
}
