/*
 * Gives a game screen its chat: ready-made emoji and phrases, which need Initialize, and the
 * messages and members, which don't.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>What the players at a table say to each other.</summary>
public interface IChatModel
{
    /// <summary>
    /// Await it before reading the two lists; once it has succeeded, further calls do nothing.
    /// </summary>
    Task Initialize();

    IProperty<List<EmojiMessage>> EmojiMessages();

    IProperty<List<LocalizedMessage>> LocalizedMessages();

    ISource<OnReceiveChatMessageEventsArgs> OnReceiveChatMessage();

    void SendMessage(ChatMessageType messageType, string message);

    void SetPlayerMuted(string playerId, bool muted);

    List<ChatMessage> GetMessagesHistory();

    List<BrindlePlayer> GetChatMembers();

    /// <summary>
    /// Answers an unknown id with BrindlePlayer.None, not null.
    /// </summary>
    BrindlePlayer GetChatMember(string playerId);
}
