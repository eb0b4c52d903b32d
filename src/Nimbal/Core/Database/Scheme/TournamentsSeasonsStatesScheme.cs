namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_SEASONS_STATES and its columns.</summary>
public static class TournamentsSeasonsStatesScheme
{
    public const string TableName = "TOURNAMENTS_SEASONS_STATES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string CompletedId = "completed";
        public const string RunningId = "running";
        public const string AnnouncedId = "announced";
        public const string UnknownId = "unknown";
    }
}
