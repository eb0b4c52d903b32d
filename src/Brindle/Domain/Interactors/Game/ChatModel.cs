using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The chat of a table where nobody talks: a bot neither speaks nor listens.</summary>
public sealed class ChatModel : IChatModel
{
    private readonly BehaviorProperty<List<EmojiMessage>> _emojiMessages = new([]);
    private readonly BehaviorProperty<List<LocalizedMessage>> _localizedMessages = new([]);
    private readonly EventsSource<OnReceiveChatMessageEventsArgs> _onReceiveChatMessage = new();

    public Task Initialize() => Task.CompletedTask;

    public IProperty<List<EmojiMessage>> EmojiMessages() => _emojiMessages;

    public IProperty<List<LocalizedMessage>> LocalizedMessages() => _localizedMessages;

    public ISource<OnReceiveChatMessageEventsArgs> OnReceiveChatMessage() => _onReceiveChatMessage;

    public void SendMessage(ChatMessageType messageType, string message)
    {
    }

    public void SetPlayerMuted(string playerId, bool muted)
    {
    }

    public List<ChatMessage> GetMessagesHistory() => [];

    public List<BrindlePlayer> GetChatMembers() => [];

    public BrindlePlayer GetChatMember(string playerId) => BrindlePlayer.None;
}
