/*
 * Keeps the chat of the current table and tells listeners of each new line. Enter subscribes to a
 * channel, and posts reach Receive from there, which drops repeats and passes the rest to Hear for
 * the history.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>What is said at the table. It begins anew with each room.</summary>
internal sealed class TableChat(Func<string> myId)
{
    private const int LongestHistory = 100;

    private readonly EventsSource<RemoteChatMessage> _received = new();
    private readonly List<RemoteChatMessage> _history = [];
    private readonly HashSet<(string Sender, Guid Id)> _known = [];

    private ITableChannel? _channel;
    private IDisposable? _subscription;

    public IReadOnlyList<RemoteChatMessage> History => _history;

    public ISource<RemoteChatMessage> Received => _received;

    /// <summary>
    /// The line is not added here but when the channel brings it back. Without a channel it is
    /// dropped.
    /// </summary>
    public void Post(string line) => _channel?.Post(ChatCommand.DataCode, new PostMessageCommand(myId(), line) { Id = Guid.NewGuid() }.Serialized());

    public void Enter(ITableChannel channel)
    {
        // Ends the former subscription and empties the history, so that two tables never mix.
        Leave();
        _channel = channel;
        _subscription = channel.Subscribe(ChatCommand.DataCode, Receive);
    }

    public void Leave()
    {
        _subscription?.Dispose();
        (_channel, _subscription) = (null, null);
        _history.Clear();
        _known.Clear();
    }

    /// <summary>Somebody says something that only this device hears.</summary>
    public void Hear(string senderId, string line)
    {
        var message = new RemoteChatMessage(senderId, senderId == myId(), line, WallClock.UtcNow);
        // At 100 lines the oldest goes before the new one is added.
        if (_history.Count == LongestHistory)
            _history.RemoveAt(0);
        _history.Add(message);
        _received.Accept(message);
    }

    private void Receive(string command)
    {
        var post = ChatCommand.Deserialize<PostMessageCommand>(command);
        // A post that was sent twice has the same sender and id, and is heard once. One without an
        // id is heard each time.
        if (post.Id is not { } id || _known.Add((post.InstigatorId, id)))
            Hear(post.InstigatorId, post.Message);
    }
}
