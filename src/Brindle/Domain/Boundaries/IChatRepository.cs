using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What can be said at the table, what was said there, and who may be heard.</summary>
public interface IChatRepository
{
    Task<List<EmojiMessage>> GetEmojiMessages();

    Task<List<LocalizedMessage>> GetLocalizedMessages();

    List<ChatMessage> GetMessagesHistory();

    List<BrindlePlayer> GetChatMembers();

    IProperty<Dictionary<string, bool>> GetMutedPlayers();

    /// <summary>Messages of everybody who is not muted, the player's own included.</summary>
    ISource<OnReceiveChatMessageEventsArgs> OnReceiveMessage();

    void SendMessage(ChatMessageType messageType, string message);

    void SetPlayerMuted(string playerId, bool muted);
}
