/*
 * Connects the chat screens with the chat of the current game table. Messages in either direction
 * pass through a mapper, and both the history and the live stream are filtered by IsHeard. The
 * muted players are shared by all instances and saved in Preferences, so muting in one place
 * counts in the others and outlasts a restart.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>What strangers write comes as one short line of plain text: the server sees to that.</remarks>
public sealed class ChatRepository : IChatRepository
{
    private const string MutedPlayersKey = "ks-d-d-r-muted-players";

    private static readonly PerGame<BehaviorProperty<Dictionary<string, bool>>> s_mutedPlayers = new(static () => new(LoadMutedPlayers()));

    private readonly GameTable _table = GameTable.Current;

    public async Task<List<EmojiMessage>> GetEmojiMessages() =>
        Require(await EmojiLibrary.Load()).GetEntries().ConvertAll(static entry => new EmojiMessage(entry.Id, entry.Emoji));

    public async Task<List<LocalizedMessage>> GetLocalizedMessages() =>
        Require(await MessagesLibrary.Load()).GetEntries().ConvertAll(static entry => new LocalizedMessage(entry.Id, entry.Message));

    /// <summary>
    /// Filtered at each call, so muting someone also hides their earlier messages the next time the
    /// history is asked for.
    /// </summary>
    public List<ChatMessage> GetMessagesHistory() => [.. _table.Chat.History.Select(ChatMessageMapper.Map).Where(IsHeard)];

    public List<BrindlePlayer> GetChatMembers() => [.. _table.RoomState.Get().Players];

    public IProperty<Dictionary<string, bool>> GetMutedPlayers() => s_mutedPlayers.Value;

    /// <summary>
    /// The sender is looked up among the members at the moment a message arrives, and a message
    /// from someone not in the room is dropped. The history makes no such check. Muted and empty
    /// messages go first, before the lookup.
    /// </summary>
    public ISource<OnReceiveChatMessageEventsArgs> OnReceiveMessage() => _table.Chat.Received
        .Map(ChatMessageMapper.Map)
        .Filter(IsHeard)
        .Map(message => (Sender: GetChatMembers().Find(member => member.Id == message.SenderId), Message: message))
        .Filter(static received => received.Sender is not null)
        .Map(static received => new OnReceiveChatMessageEventsArgs(received.Sender!, received.Message));

    public void SendMessage(ChatMessageType messageType, string message)
    {
        // Blank text is silently ignored, and the rest loses its outer spaces: "  hi " is posted
        // as "hi".
        if (!string.IsNullOrWhiteSpace(message))
            _table.Chat.Post(ChatServiceMessageMapper.Map(messageType, message.Trim()));
    }

    public void SetPlayerMuted(string playerId, bool muted)
    {
        // Works on a copy, so that whoever holds the previous dictionary does not see it change
        // underneath them.
        Dictionary<string, bool> players = new(s_mutedPlayers.Value.Get()) { [playerId] = muted };
        // Only ids marked true are saved: with a muted and b unmuted the text is just "a". The
        // line break separates ids, so an id must not contain one.
        Preferences.SetString(MutedPlayersKey, string.Join('\n', players.Where(static player => player.Value).Select(static player => player.Key)));
        s_mutedPlayers.Value.Set(players);
    }

    /// <summary>
    /// Nothing saved gives an empty dictionary. A repeated id would throw, but the ids saved are
    /// the keys of a dictionary and so are unique.
    /// </summary>
    private static Dictionary<string, bool> LoadMutedPlayers() =>
        Preferences.GetString(MutedPlayersKey, "")!.Split('\n', StringSplitOptions.RemoveEmptyEntries).ToDictionary(static id => id, static _ => true);

    /// <summary>
    /// The player's own messages are heard whatever the list says. An id that is not in the list
    /// counts as not muted.
    /// </summary>
    private static bool IsHeard(ChatMessage message) =>
        message is { MessageType: not ChatMessageType.None, Payload.Length: > 0 }
        && (message.IsMe || !s_mutedPlayers.Value.Get().GetValueOrDefault(message.SenderId));

    private static T Require<T>(T? library) where T : class => library ?? throw new InvalidOperationException($"{typeof(T).Name} is missing.");
}
