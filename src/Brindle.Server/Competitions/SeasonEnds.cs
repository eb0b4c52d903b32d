using System.Globalization;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>Moves players up and down, and gives prizes, once a season is over.</summary>
/// <remarks>
/// Nobody needs to be there at midnight: a group ends when one of its players calls for the first time afterwards, in the same
/// transaction in which it is marked as ended. So it ends once, however long the server was off.
/// </remarks>
internal static class SeasonEnds
{
    /// <summary>Ends everything that the asking player has taken part in and that is over.</summary>
    public static void Settle(Call call)
    {
        while (FindOver(call) is { } group)
            End(call, group);
    }

    private static Group? FindOver(Call call) => call.Tables.First<Group?>(
        row => new Group(row.GetString("competition")!, row.GetInt("season"), row.GetInt("league"), row.GetInt("group_number")),
        "SELECT competition, season, league, group_number FROM entries WHERE player = ? AND ends_at <= ? ORDER BY ends_at LIMIT 1",
        call.Player,
        call.Now);

    private static void End(Call call, Group group)
    {
        if (call.Rules.Competitions.Find(group.Competition) is { } competition)
        {
            var standings = Standings.Get(call, group, competition.GroupSize);
            foreach (var standing in standings)
                End(call, competition, group, standing, standings.Count);
        }

        call.Tables.Change(
            "UPDATE entries SET ends_at = NULL WHERE competition = ? AND season = ? AND league = ? AND group_number = ?",
            group.Competition,
            group.Season,
            group.League,
            group.Number);
    }

    private static void End(Call call, Competition competition, Group group, Standing standing, int players)
    {
        var prizes = standing.Score > 0 ? competition.Prizes.FirstOrDefault(prize => Includes(prize.Place, standing.Position))?.Content ?? [] : [];
        if (standing.Player.IsRival)
        {
            foreach (var medal in prizes.Where(prize => prize.HasCatalogItem))
                Belongings.Give(call, standing.Player.Id, medal);
            return;
        }

        var message = new MessageData
        {
            EventId = InboxMessageEventId.TourneyEnd,
            TourneyInfo = new() { TourneyId = $"{group.Competition}-{group.Season}" },
            Payload = new() { PlaceText = Text(standing.Position), Awards = prizes },
        };
        if (competition == call.Rules.Competitions.League)
        {
            var league = group.League + Leagues.FindStep(call.Rules.Competitions, group.League, standing, players);
            call.Tables.Change("UPDATE players SET league = ? WHERE id = ?", league, standing.Player.Id);
            message = message with
            {
                EventId = InboxMessageEventId.LeagueEnd,
                TourneyInfo = null,
                PrevLeagueInfo = Describe(group.League),
                ActiveLeagueInfo = Describe(league),
            };
        }
        else if (prizes.Count == 0)
        {
            return;
        }

        Messages.Send(call, standing.Player.Id, $"{group.Competition}-{group.Season}", message);
    }

    private static LeaguePreviewData Describe(int league) => new() { LeagueId = Text(league), Index = league };

    private static bool Includes(PlaceData places, int position) => places.StartPlace <= position && position <= places.EndPlace;

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
