/*
 * Passes chat calls through to the chat repository and keeps two things itself: the emoji and
 * phrase lists, and the members already looked up by id. Both lists sit in properties that exist,
 * empty, from the start, so a screen can take hold of them before Initialize has filled them.
 * Sending, muting, history and incoming messages go straight to the repository and need no
 * Initialize.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc />
public sealed class ChatModel(IChatRepository chatRepository) : IChatModel
{
    private readonly BehaviorProperty<List<EmojiMessage>> _emojiMessages = new([]);
    private readonly BehaviorProperty<List<LocalizedMessage>> _localizedMessages = new([]);
    private readonly Dictionary<string, BrindlePlayer> _chatMembersCache = [];

    /// <summary>
    /// Turns true only after both lists have arrived, so a load that throws leaves it false and the
    /// next Initialize asks again.
    /// </summary>
    private bool _initialized;

    public ChatModel() : this(new ChatRepository())
    {
    }

    public async Task Initialize()
    {
        if (_initialized)
            return;

        var emoji = await chatRepository.GetEmojiMessages();
        var phrases = await chatRepository.GetLocalizedMessages();
        _emojiMessages.Set(emoji);
        _localizedMessages.Set(phrases);
        _initialized = true;
    }

    public IProperty<List<EmojiMessage>> EmojiMessages() => _emojiMessages;

    public IProperty<List<LocalizedMessage>> LocalizedMessages() => _localizedMessages;

    public ISource<OnReceiveChatMessageEventsArgs> OnReceiveChatMessage() => chatRepository.OnReceiveMessage();

    public void SendMessage(ChatMessageType messageType, string message) => chatRepository.SendMessage(messageType, message);

    public void SetPlayerMuted(string playerId, bool muted) => chatRepository.SetPlayerMuted(playerId, muted);

    public List<ChatMessage> GetMessagesHistory() => chatRepository.GetMessagesHistory();

    public List<BrindlePlayer> GetChatMembers() => chatRepository.GetChatMembers();

    public BrindlePlayer GetChatMember(string playerId)
    {
        if (_chatMembersCache.TryGetValue(playerId, out var known))
            return known;

        var member = GetChatMembers().Find(member => member.Id == playerId);
        if (member is null)
            Log.PublicInfo("IChatModel.GetChatMember: chat member is null, replaced with BrindlePlayer.None");
        // The answer is kept under the id, None included, so a repeated question for the same id
        // neither searches the list nor logs again.
        return _chatMembersCache[playerId] = member ?? BrindlePlayer.None;
    }
}
