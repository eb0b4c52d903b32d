/*
 * Holds event names that MessageData.EventId carries; they are JSON values, so changing one breaks
 * the match with the server.
 */
namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>What a message was sent for.</summary>
public static class InboxMessageEventId
{
    public const string TourneyEnd = "tourneyEnd";

    public const string LeagueEnd = "leagueEnd";

    public const string MissionCompleted = "missionCompleted";

    public const string AccountLost = "accountLost";
}
