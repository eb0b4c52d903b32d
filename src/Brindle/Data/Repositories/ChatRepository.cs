using System.Globalization;
using System.Text;
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>What strangers write is cut to one short line here, whatever their own game let through.</remarks>
public sealed class ChatRepository : IChatRepository
{
    private const int LongestMessage = 200;
    private const int ZeroWidthJoiner = 0x200D;

    private static readonly PerGame<BehaviorProperty<Dictionary<string, bool>>> s_mutedPlayers = new(static () => new([]));

    private readonly GameTable _table = GameTable.Current;

    public async Task<List<EmojiMessage>> GetEmojiMessages() =>
        Require(await EmojiLibrary.Load()).GetEntries().ConvertAll(static entry => new EmojiMessage(entry.Id, entry.Emoji));

    public async Task<List<LocalizedMessage>> GetLocalizedMessages() =>
        Require(await MessagesLibrary.Load()).GetEntries().ConvertAll(static entry => new LocalizedMessage(entry.Id, entry.Message));

    public List<ChatMessage> GetMessagesHistory() => [.. _table.Chat.History.Select(Read).Where(IsHeard)];

    public List<BrindlePlayer> GetChatMembers() => [.. _table.RoomState.Get().Players];

    public IProperty<Dictionary<string, bool>> GetMutedPlayers() => s_mutedPlayers.Value;

    public ISource<OnReceiveChatMessageEventsArgs> OnReceiveMessage() => _table.Chat.Received
        .Map(Read)
        .Filter(IsHeard)
        .Map(message => (Sender: GetChatMembers().Find(member => member.Id == message.SenderId), Message: message))
        .Filter(static received => received.Sender is not null)
        .Map(static received => new OnReceiveChatMessageEventsArgs(received.Sender!, received.Message));

    public void SendMessage(ChatMessageType messageType, string message)
    {
        if (Tidy(message) is { Length: > 0 } line)
            _table.Chat.Post(ChatServiceMessageMapper.Map(messageType, line));
    }

    public void SetPlayerMuted(string playerId, bool muted) =>
        s_mutedPlayers.Value.Set(new(s_mutedPlayers.Value.Get()) { [playerId] = muted });

    private static ChatMessage Read(RemoteChatMessage message)
    {
        var read = ChatMessageMapper.Map(message);
        return read with { Payload = Tidy(read.Payload) };
    }

    private static bool IsHeard(ChatMessage message) =>
        message is { MessageType: not ChatMessageType.None, Payload.Length: > 0 }
        && (message.IsMe || !s_mutedPlayers.Value.Get().GetValueOrDefault(message.SenderId));

    /// <summary>One line without signs that can't be seen, never cut inside a character.</summary>
    private static string Tidy(string text)
    {
        var line = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
        {
            if (line.Length + rune.Utf16SequenceLength > LongestMessage)
                break;
            if (!IsHidden(rune))
                line.Append(rune);
            else if (Rune.IsWhiteSpace(rune))
                line.Append(' ');
        }

        return line.ToString().Trim();
    }

    /// <remarks>Signs that turn the direction of writing would reach into the texts around; the joiner holds emoji together.</remarks>
    private static bool IsHidden(Rune rune) => rune.Value != ZeroWidthJoiner && Rune.GetUnicodeCategory(rune) is
        UnicodeCategory.Control
        or UnicodeCategory.Format
        or UnicodeCategory.LineSeparator
        or UnicodeCategory.ParagraphSeparator;

    private static T Require<T>(T? library) where T : class => library ?? throw new InvalidOperationException($"{typeof(T).Name} is missing.");
}
