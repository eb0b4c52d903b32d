/*
 * Finds a message type's prefix by reversing the table used for reading; a type without a name is
 * sent as "none".
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class ChatServiceMessagePrefixMapper
{
    private static readonly QueryMapper<ChatMessageType> s_prefixes = CloudNames.ChatMessageTypeMapper.Reversed();

    public static string Map(ChatMessageType type) => s_prefixes.Map(type) ?? "none";
}
