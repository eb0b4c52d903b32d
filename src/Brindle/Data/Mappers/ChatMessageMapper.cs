/*
 * Splits a received chat line into type and payload, undoing ChatServiceMessageMapper.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class ChatMessageMapper
{
    public static ChatMessage Map(RemoteChatMessage message)
    {
        // Splits at the first colon only, so "custom:a:b" keeps the payload "a:b"; without a colon
        // the message has type None.
        var pieces = (message.Message ?? "").Split(':', 2);
        return pieces.Length == 2
            ? Map(message, CloudNames.ChatMessageTypeMapper.Map(pieces[0]), pieces[1])
            : Map(message, ChatMessageType.None, "");
    }

    private static ChatMessage Map(RemoteChatMessage message, ChatMessageType type, string payload) =>
        new(message.SenderId, message.IsMe, type, message.ReceivedAt, payload);
}
