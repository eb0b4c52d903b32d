/*
 * Holds a seat at a server's table over SignalR and plays on locally once the server is given up.
 * Enter makes the room and TryEnter connects, takes over the server's state and log, and sends
 * again what had no answer. Calls from the server pass through OnMainThread to Show, Take or
 * GiveUpSeat, and messages wait in _arrived until the room is both started and entered. A lost
 * connection leads to Return, which repeats TryEnter and ends in SwitchOffline if that fails; from
 * then on _alone answers for the room.
 */
using System.Diagnostics;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Microsoft.AspNetCore.SignalR;
using Microsoft.AspNetCore.SignalR.Client;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>
/// A room that a server keeps. Where the connection breaks, it is made anew, and what was missed comes then; where that takes too
/// long, the room goes on without the others.
/// </summary>
internal sealed class OnlineGameRoom : IGameRoom, ITableChannel
{
    private static readonly TimeSpan s_entryLimit = TimeSpan.FromSeconds(8);
    /// <summary>
    /// Looked at only before an attempt, so one that begins after 14 seconds may still take its own
    /// 8.
    /// </summary>
    private static readonly TimeSpan s_returnLimit = TimeSpan.FromSeconds(15);
    private static readonly TimeSpan s_farewellLimit = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan s_glance = TimeSpan.FromMilliseconds(200);

    private readonly BehaviorProperty<BrindleRoom> _state = new(BrindleRoom.Unreachable);
    private readonly EventsSource<RoomMessage> _received = new();
    /// <summary>
    /// Messages from the server that are not yet delivered, in the order in which receivers shall
    /// get them.
    /// </summary>
    private readonly List<RoomMessage> _arrived = [];
    /// <summary>
    /// Posts stay here until the server answers, so that TryEnter can send them again.
    /// </summary>
    private readonly List<RoomMessage> _unanswered = [];
    private readonly List<(string What, object?[] Arguments)> _unheard = [];
    private readonly RoomGameClock _clock = new();
    private readonly CancellationTokenSource _end = new();
    private readonly GameHost? _game = GameHost.Current;
    private readonly MainThread _mainThread = MainThread.Instance!;
    private readonly FirebaseClientCredentials _player;

    private RoomForm _form;
    private HubConnection? _connection;
    private LocalGameRoom? _alone;
    private RoomData? _room;
    /// <summary>
    /// The highest message number delivered so far. It is sent on entry, and Deliver drops whatever
    /// is not above it.
    /// </summary>
    private long _known;
    /// <summary>
    /// A Stopwatch timestamp. If the server says on entry that the turn is 10 seconds old, it is
    /// set 10 seconds back, unless a later turn is known.
    /// </summary>
    private long _turnStart;
    private bool _isStarted;
    /// <summary>
    /// True from a successful entry until the connection is lost. Posts and requests are sent at
    /// once only while it holds.
    /// </summary>
    private bool _isInside;
    private bool _isPlaying;

    private OnlineGameRoom(RoomForm form, FirebaseClientCredentials player)
    {
        (_form, _player) = (form with { Visit = Guid.NewGuid() }, player);
        _game?.Ended += Close;
    }

    public ITableChannel Channel => this;

    public IGameClock Clock => _clock;

    public IProperty<BrindleRoom> State => _state;

    public TimeSpan TurnTime => _alone?.TurnTime ?? Stopwatch.GetElapsedTime(_turnStart);

    /// <returns>None when the server can't be reached in time, or has no seat.</returns>
    public static async Task<OnlineGameRoom?> Enter(RoomForm form, FirebaseClientCredentials player)
    {
        var room = new OnlineGameRoom(form, player);
        try
        {
            // False means that there is no seat; a timeout or a failed connection comes as an
            // exception. Both end in Dispose and null.
            if (await room.TryEnter(s_entryLimit))
                return room;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        room.Dispose();
        return null;
    }

    public void Start()
    {
        // Until now the log of the entry has been held back, so receivers can subscribe before
        // they get anything.
        _isStarted = true;
        Deliver();
    }

    public void Post(byte code, string message)
    {
        var post = new RoomMessage(0, code, message);
        if (_alone is not null)
        {
            // Without a server nothing brings the post back, so it is handed to the receivers
            // right here, the clock first.
            _clock.Follow(post);
            _received.Accept(post);
            return;
        }

        // Noted before it is sent, so a break in between can't lose it. Receivers hear it only
        // when the server sends it back.
        _unanswered.Add(post);
        if (_isInside)
            Send(post).Forget();
    }

    public IDisposable Subscribe(byte code, Action<string> receiver) =>
        _received.Filter(message => message.Code == code).Subscribe(message => receiver(message.Command));

    public void UpdateLocalPlayer(BrindlePlayer player)
    {
        // The form is kept up to date as well, so that a later entry shows the new look.
        _form = _form with { DicesStyle = player.DicesStyle, ApplicationStyle = player.ApplicationStyle };
        if (_alone is not null)
            _alone.UpdateLocalPlayer(player);
        else
            Ask(nameof(IRoomHost.Dress), [player.DicesStyle, player.ApplicationStyle]);
    }

    /// <summary>Nobody sits down with people but people.</summary>
    public void AddBot(BrindlePlayer bot) => _alone?.AddBot(bot);

    public void ReplaceWithBots(IReadOnlyDictionary<string, BrindlePlayer> bots)
    {
        // Online only the ids of the seats go to the server, not the bots themselves.
        if (_alone is not null)
            _alone.ReplaceWithBots(bots);
        else
            Ask(nameof(IRoomHost.StandIn), [bots.Keys.ToArray()]);
    }

    public void SetClosed(bool closed)
    {
        if (_alone is not null)
            _alone.SetClosed(closed);
        else
            Ask(nameof(IRoomHost.SetClosed), [closed]);
    }

    public void SwitchOffline()
    {
        // Does nothing after an earlier switch or after Dispose, which is why Return may end here
        // in any case.
        if (_alone is not null || _end.IsCancellationRequested)
            return;

        // Stops returns, sends and queued server calls before the local room takes over, so that
        // none of them changes the state afterwards.
        _end.Cancel();
        Farewell().Forget();

        // Who has not begun to play with somebody does not miss him.
        var players = _state.Get().Players.Where(player => player.IsMe || _isPlaying)
            .Select(static player => player.IsMe || player.IsBot ? player : player with { IsOnline = false }).ToList();
        // Set before the moves below are delivered, so a receiver that posts in reply already
        // takes the offline way. If the game has not begun, only this player is left and
        // CurrentPlayers is 1.
        _alone = new(_state.Get() with
        {
            IsOnline = false,
            IsMaster = true,
            Players = players,
            CurrentPlayers = players.Count,
            IsFilled = players.Count == RoomData.Seats,
        });

        // A move that was under way is made here, unless it had arrived. But no game begins without those who were to play it.
        _unanswered.FindAll(static post => !IsOpening(post)).ForEach(Deliver);
        _unanswered.Clear();
        // Whoever watches State keeps the same property and sees the local room's changes through
        // it.
        _alone.State.Subscribe(_state.Set);
    }

    /// <summary>Tells the server that the player goes. When the whole game ends that never happens, so he may come back to his seat.</summary>
    public void Dispose()
    {
        if (_end.IsCancellationRequested)
            return;

        // Takes effect at once, while the farewell waits for the main thread. Farewell has a time
        // limit of its own, so this does not cut it short.
        _end.Cancel();
        _mainThread.Post(_ => Farewell().Forget(), null);
    }

    /// <summary>
    /// Gives true when seated and false when the server has no seat or the room has ended
    /// meanwhile. It throws when the server is out of reach or the limit is over, and Return tries
    /// again only then.
    /// </summary>
    private async Task<bool> TryEnter(TimeSpan limit)
    {
        using var time = CancellationTokenSource.CreateLinkedTokenSource(_end.Token);
        time.CancelAfter(limit);
        // Nobody waits for the old connection to close. Its late calls do no harm to the new one,
        // as OnMainThread compares it with _connection.
        _connection?.DisposeAsync().AsTask().Forget();
        // Otherwise Show could take another room's lower version for an old one and ignore it.
        _room = null;
        _arrived.Clear(); // it comes again
        var connection = _connection = RoomConnection.Create(_player.GameToken);
        // The handlers are set before the start, so that nothing sent right after the entry is
        // missed.
        connection.On<RoomData>(nameof(IRoomGuest.Changed), room => OnMainThread(connection, () => Show(room)));
        connection.On<RoomMessage>(nameof(IRoomGuest.Received), message => OnMainThread(connection, () => Take(message)));
        connection.On(nameof(IRoomGuest.Replaced), () => OnMainThread(connection, GiveUpSeat));
        connection.Closed += _ =>
        {
            OnMainThread(connection, OnLost);
            return Task.CompletedTask;
        };

        // Strangers who had not begun yet are led to whoever waits now. It may be somebody else.
        var isSearching = _form.Properties.RoomType == BrindleRoomType.Matchmaking && !_isPlaying;
        var form = _form with { Known = isSearching ? 0 : _known };

        // The first connection of a run takes longer to prepare than a frame has.
        var entry = await Task.Run(
            async () =>
            {
                await connection.StartAsync(time.Token).ConfigureAwait(false);
                return await connection.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), form, time.Token).ConfigureAwait(false);
            },
            time.Token);
        // The room may have been left while the answer was on its way, and must not be entered
        // then.
        if (entry is null || _end.IsCancellationRequested)
            return false;

        // What was meant for another table is not sent to this one.
        if (_form.RoomId != entry.Room.Id)
        {
            _unanswered.Clear();
            _unheard.Clear();
        }

        _form = _form with { RoomId = entry.Room.Id, IsReturn = true };
        // After a search this is 0. Had it stayed at 12, messages 1 to 12 of a new table would be
        // dropped as known.
        _known = form.Known;
        _isInside = true;

        // A turn that has begun since then is younger.
        _turnStart = Math.Max(_turnStart, Stopwatch.GetTimestamp() - (long)(entry.TurnSeconds * Stopwatch.Frequency));

        // Something may have happened after the answer was written, and have come first.
        _arrived.InsertRange(0, entry.Log);
        // With 1 to 5 in the log and 5 and 6 arrived early, the second 5 is dropped by its number.
        Deliver();
        // A newer room may have come before the answer; Show has kept it in _room without showing
        // it. It passes now, as only a lower version is turned away.
        Show(_room?.Version > entry.Room.Version ? _room : entry.Room);
        // Goes through a copy, because Send takes answered requests out of the list.
        foreach (var request in _unheard.ToList())
            Send(request).Forget();
        foreach (var post in _unanswered.ToList())
            Send(post).Forget();

        // It may have broken again before the answer got here, when nobody could miss it yet.
        if (connection.State != HubConnectionState.Connected)
            OnLost();
        return true;
    }

    /// <summary>
    /// The check runs on the main thread just before the action, so calls of a replaced connection
    /// or an ended room are dropped even if already queued.
    /// </summary>
    private void OnMainThread(HubConnection connection, Action action) => _mainThread.Post(
        _ =>
        {
            if (connection == _connection && !_end.IsCancellationRequested)
                action();
        },
        null);

    private void OnLost()
    {
        // A loss may be reported both by Closed and by TryEnter, but only the first starts a
        // return. While an entry is under way, its caller deals with the failure.
        if (!_isInside)
            return;

        _isInside = false;
        Return().Forget();
    }

    private async Task Return()
    {
        var start = Stopwatch.GetTimestamp();
        while (!_end.IsCancellationRequested && Stopwatch.GetElapsedTime(start) < s_returnLimit)
        {
            try
            {
                if (await TryEnter(s_entryLimit))
                    return;

                break; // the seat is gone
            }
            catch (Exception exception)
            {
                Log.Info($"The room is out of reach: {exception.Message}");
            }

            await Task.Delay(s_glance);
        }

        SwitchOffline();
    }

    /// <summary>The player's other device goes on. Coming back would only take the seat from it.</summary>
    private void GiveUpSeat()
    {
        // Ends the room rather than switching it offline, so no local game goes on beside the
        // other device.
        Dispose();
        _state.Set(BrindleRoom.Unreachable);
    }

    private void Take(RoomMessage message)
    {
        // The turn counts from the arrival, even if the message still has to wait for Start.
        if (message.Code == BrindleGameService.GameServiceDataCode && TurnClock.IsNewTurn(CommandOf(message)))
            _turnStart = Stopwatch.GetTimestamp();
        _arrived.Add(message);
        Deliver();
    }

    private void Deliver()
    {
        while (_isStarted && _isInside && _arrived.Count > 0)
        {
            var message = _arrived[0];
            // Taken out before it is delivered, so a receiver that causes another delivery does
            // not get it twice.
            _arrived.RemoveAt(0);
            // With _known at 7, message 7 is skipped and 8 goes through. A message without a
            // positive number is not checked.
            if (message.Number > 0 && message.Number <= _known)
                continue;

            // The maximum keeps a message numbered 0 from setting the count back.
            _known = Math.Max(_known, message.Number);
            Deliver(message);
        }
    }

    private void Deliver(RoomMessage message)
    {
        // The clock moves first, so receivers already see the time of this message.
        _clock.Follow(message);
        if (message.Code == BrindleGameService.GameServiceDataCode)
        {
            // Decides whether the others keep their seats in SwitchOffline, and whether a
            // matchmaking player searches anew in TryEnter.
            _isPlaying = CommandOf(message) switch
            {
                GameCommandId.CreateGame => false,
                GameCommandId.StartGame => true,
                _ => _isPlaying,
            };
        }

        try
        {
            // A desync in a receiver is only logged, and the messages behind it are still
            // delivered.
            _received.Accept(message);
        }
        catch (DesyncException exception)
        {
            Log.Warning(exception);
        }
    }

    /// <summary>
    /// Both commands count only under the game's own code, as the "or" belongs to the pattern.
    /// </summary>
    private static bool IsOpening(RoomMessage message) =>
        message.Code == BrindleGameService.GameServiceDataCode && CommandOf(message) is GameCommandId.CreateGame or GameCommandId.StartGame;

    private static GameCommandId CommandOf(RoomMessage message) => GameCommand.DeserializeCommandSignature(message.Command).Command;

    private void Show(RoomData room)
    {
        if (room.Version < _room?.Version)
            return;

        // Kept even before the entry is complete, for TryEnter to compare with the answer.
        _room = room;
        if (!_isInside)
            return;

        var before = _state.Get();
        // IsMe is worked out here from the id. Where the players are the same, the old list is
        // used again below, so that an unchanged room compares as equal and nobody is told.
        var players = room.Players.Select(player => player with { IsMe = player.Id == _player.PlayerId }).ToList();
        var now = new BrindleRoom
        {
            Id = room.Id,
            MaxPlayers = RoomData.Seats,
            CurrentPlayers = players.Count,
            IsMaster = room.MasterId == _player.PlayerId,
            IsOnline = true,
            IsFilled = players.Count == RoomData.Seats,
            IsPublic = room.Properties.RoomType == BrindleRoomType.Matchmaking,
            IsOpen = room.IsOpen,
            Players = players.SequenceEqual(before.Players) ? before.Players : players,
            Properties = room.Properties,
        };
        if (now != before)
            _state.Set(now);
    }

    /// <summary>What gets no answer is sent again after the return. Whatever had arrived all the same is refused then, or known by its id.</summary>
    private async Task Send(RoomMessage post)
    {
        try
        {
            // A refusal is an answer too: it is logged, and the post is not sent again.
            if (!await _connection!.InvokeAsync<bool>(nameof(IRoomHost.Post), post.Code, post.Command, _end.Token))
                Log.Info($"The room does not take {post.Command}");
            _unanswered.Remove(post);
        }
        catch (HubException exception)
        {
            // The server has answered with an error, so the post is dropped. After any other
            // failure it stays listed for the next entry.
            Log.Warning(exception);
            _unanswered.Remove(post);
        }
        catch (Exception exception)
        {
            Log.Info($"The room did not answer: {exception.Message}");
        }
    }

    /// <summary>What the room does not hear is asked again after the return. Nobody else would: the room may look as it did before.</summary>
    private void Ask(string what, object?[] arguments)
    {
        var request = (what, arguments);
        // Listed first, like a post, so that TryEnter sends it if the room is not inside now or
        // the connection breaks.
        _unheard.Add(request);
        if (_isInside)
            Send(request).Forget();
    }

    private async Task Send((string What, object?[] Arguments) request)
    {
        try
        {
            await _connection!.InvokeCoreAsync(request.What, request.Arguments, _end.Token);
            _unheard.Remove(request);
        }
        catch (HubException exception)
        {
            // An error from the server settles the request; only one that got no answer is kept.
            Log.Warning(exception);
            _unheard.Remove(request);
        }
        catch (Exception exception)
        {
            Log.Info($"The room did not hear: {exception.Message}");
        }
    }

    private async Task Farewell()
    {
        _game?.Ended -= Close;
        if (_connection is not { } connection)
            return;

        try
        {
            // The room's own token is cancelled by now, so the farewell needs another, which holds
            // it up for two seconds at most.
            using var time = new CancellationTokenSource(s_farewellLimit);
            if (_isInside)
                await connection.InvokeAsync(nameof(IRoomHost.Leave), time.Token).ConfigureAwait(false);
        }
        catch (Exception exception)
        {
            Log.Info($"The room was left without a word: {exception.Message}");
        }

        // Reached also when the leave call failed or there was no seat to give up.
        await connection.DisposeAsync().ConfigureAwait(false);
    }

    /// <summary>
    /// Drops the connection without calling Leave, in contrast to Farewell.
    /// </summary>
    private void Close() => Task.Run(async () =>
    {
        if (_connection is not null)
            await _connection.DisposeAsync();
    }).Forget();
}
