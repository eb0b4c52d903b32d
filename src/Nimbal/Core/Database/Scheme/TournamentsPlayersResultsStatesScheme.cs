namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PLAYERS_RESULTS_STATES and its columns.</summary>
public static class TournamentsPlayersResultsStatesScheme
{
    public const string TableName = "TOURNAMENTS_PLAYERS_RESULTS_STATES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string PendingId = "pending";
        public const string ProcessedId = "processed";
        public const string ConfirmedId = "confirmed";
        public const string FailedId = "failed";
        public const string UnknownId = "unknown";
    }
}
