/*
 * Serves a player's inbox from the messages table. Get leaves the read flag alone, so a message
 * comes back with each call until MarkAsRead sets it; the row itself stays.
 */
using System.Text.Json;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Inbox;

/// <summary>What players are told when they come back.</summary>
internal static class Messages
{
    /// <summary>
    /// Upper bound for the limit a client asks for: 500 becomes 100, and 0 or less becomes 1.
    /// </summary>
    private const int LongestPage = 100;

    /// <summary>The unread ones, newest first.</summary>
    public static GetMessagesResponse Get(Call call, GetInboxForm form) => new()
    {
        Result = new()
        {
            UserId = Players.Get(call, call.Player).UserId,
            Messages = call.Tables.All(
                row => JsonSerializer.Deserialize(row.GetString("content")!, CloudJson.Default.MessageData)! with
                {
                    // The columns override whatever id and time the stored JSON carries, so the id
                    // a client sees is the one MarkAsRead looks for.
                    Id = row.GetString("id"),
                    ReceivedAt = row.GetLong("received_at"),
                },
                "SELECT id, received_at, content FROM messages WHERE player = ? AND NOT is_read ORDER BY received_at DESC, id LIMIT ?",
                call.Player,
                Math.Clamp(form.Limit, 1, LongestPage)),
        },
    };

    public static EmptyFunctionResult MarkAsRead(Call call, ReadMessagesForm form)
    {
        // The condition on player keeps a caller to his own messages. An id that is unknown or
        // belongs to somebody else matches no row and is passed over silently.
        foreach (var id in form.MessageIds)
            call.Tables.Change("UPDATE messages SET is_read = 1 WHERE player = ? AND id = ?", call.Player, id);
        return new() { Result = FirebaseResponse.SuccessResponse };
    }
}
