using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Writes a line of the chat as it travels.</summary>
public static class ChatServiceMessageMapper
{
    public static string Map(ChatMessageType type, string payload) => $"{ChatServiceMessagePrefixMapper.Map(type)}:{payload}";
}
