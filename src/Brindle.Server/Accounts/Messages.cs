/*
 * Runs a player's inbox on the messages table: Send stores a message as JSON, Get lists the unread
 * ones, and MarkAsRead flags them and hands out their awards. The is_read flag ties these
 * together, since a message can be replaced, listed and paid only while it is unset. Get passes
 * each stored message through Word, which fills in the texts for the player who asks.
 */
using System.Text.Json;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>What players are told when they come back, and what they get with it.</summary>
internal static class Messages
{
    /// <summary>
    /// The limit asked for is clamped to 1 through this number: 0 gives one message, 500 gives 100.
    /// </summary>
    private const int LongestPage = 100;

    /// <summary>The unread ones, newest first.</summary>
    public static GetMessagesResponse Get(Call call, GetInboxForm form) => new()
    {
        Result = new()
        {
            UserId = Players.Get(call, call.Player).UserId,
            Messages = call.Tables.All(
                row => Word(call, Read(row.GetString("content")!)) with
                {
                    Id = row.GetString("id"),
                    ReceivedAt = row.GetLong("received_at"),
                },
                "SELECT id, received_at, content FROM messages WHERE player = ? AND NOT is_read ORDER BY received_at DESC, id LIMIT ?",
                call.Player,
                Math.Clamp(form.Limit, 1, LongestPage)),
        },
    };

    /// <summary>Reading a message for the first time pays what comes with it.</summary>
    public static EmptyFunctionResult MarkAsRead(Call call, ReadMessagesForm form)
    {
        foreach (var id in form.MessageIds)
        {
            // This update is both check and claim. It changes a row only while that is unread, so
            // 0 means that the id is unknown, belongs to another player or was read before, and
            // nothing is paid. Because the flag is set before the awards are given, an id that
            // stands twice in the form pays once.
            if (call.Tables.Change("UPDATE messages SET is_read = 1 WHERE player = ? AND id = ? AND NOT is_read", call.Player, id) == 0)
                continue;

            // The awards come from the stored content, not from the form; a message without a
            // payload or awards gives nothing.
            var content = call.Tables.First(row => row.GetString("content"), "SELECT content FROM messages WHERE player = ? AND id = ?", call.Player, id);
            foreach (var part in Read(content!).Payload?.Awards ?? [])
                Belongings.Give(call, call.Player, part);
        }

        // Skipped ids count as success too, so a repeated request gets the same answer as the
        // first.
        return new() { Result = FirebaseResponse.SuccessResponse };
    }

    /// <param name="id">A message with the same id is replaced; one that was read already, and paid, stays the only one.</param>
    public static void Send(Call call, string player, string id, MessageData message) => call.Tables.Change(
        """
        INSERT INTO messages (player, id, received_at, content) VALUES (?, ?, ?, ?)
        ON CONFLICT DO UPDATE SET received_at = excluded.received_at, content = excluded.content WHERE NOT is_read
        """,
        player,
        id,
        call.Now,
        JsonSerializer.Serialize(message, CloudJson.Default.MessageData));

    private static MessageData Read(string content) => JsonSerializer.Deserialize(content, CloudJson.Default.MessageData)!;

    /// <summary>Messages are kept without words, which come in the language that the player reads now.</summary>
    private static MessageData Word(Call call, MessageData message)
    {
        var payload = message.Payload ?? new();
        var place = payload.PlaceText;
        // The part of a tourney id before its first dash is the key of its title: "cup-12" would
        // give "cup". LeagueEnd needs both league infos and TourneyEnd its TourneyInfo; other
        // events keep their stored title and message.
        var (title, text) = message.EventId switch
        {
            InboxMessageEventId.LeagueEnd => (call.Say(NameStep(message)), call.Say("seasonOver", place)),
            InboxMessageEventId.TourneyEnd => (call.Say(message.TourneyInfo!.TourneyId.Split('-')[0]), call.Say("won", place)),
            InboxMessageEventId.AccountLost => (call.Say("accountLost"), call.Say("accountLostText")),
            _ => (payload.Title, payload.Message),
        };
        // Only this copy gets the words, the stored row stays as it is; a tourney's name is the
        // same text as the title.
        return message with
        {
            Payload = payload with { Title = title, Message = text, Awards = Medals.Name(call, payload.Awards) },
            TourneyInfo = message.TourneyInfo is { } tournament ? tournament with { TourneyName = title } : null,
        };
    }

    /// <summary>
    /// Compares the new league index with the previous one: from 2 to 3 is "rise", from 3 to 2
    /// "fall", and an equal index "stay".
    /// </summary>
    private static string NameStep(MessageData message) => message.ActiveLeagueInfo!.Index.CompareTo(message.PrevLeagueInfo!.Index) switch
    {
        > 0 => "rise",
        < 0 => "fall",
        _ => "stay",
    };
}
