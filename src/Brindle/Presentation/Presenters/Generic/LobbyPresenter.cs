/*
 * Runs a private table: connects, creates or joins a room, starts games and carries the chat.
 * OnCreateView starts the chat and asks for the first join. After that, InvalidateLobbyState and
 * OnGameStateChanged each rewrite their own part of _lobby when the lobby model reports a change,
 * and the view observes the result. A room id from an invitation link waits in _nextRoomId until
 * FollowLink can use it. OnBtnExitLobbyClick disconnects, whereas End only disposes and leaves the
 * connection up.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.ILobbyContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>A private table where two friends meet, talk, and play as often as they like.</summary>
public sealed class LobbyPresenter(
    IBrindleGamesModel brindleGamesModel,
    IFirebaseModel firebaseModel,
    IGameHandlerModel gameHandlerModel,
    ILobbyModel lobbyModel,
    IChatModel chatModel) : ILobbyPresenter
{
    private const int MaxHistoryMessagesCount = 20;

    private readonly BehaviorProperty<LobbyViewModel> _lobby = new(LobbyViewModel.Empty);
    private readonly ILobbyChatMessageSendHandlerFunction _lobbyChatMessageSendHandlerFunction = LobbyChatMessageSendHandlerFunction.Default;
    private readonly ILobbyInviteSendHandlerFunction _lobbyInviteSendHandlerFunction = LobbyInviteSendHandlerFunction.Default;
    private readonly ILobbyOpenHandlerFunction _lobbyOpenHandlerFunction = LobbyOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    /// <summary>
    /// Holds the subscriptions that DetachView leaves running, so _lobby goes on following room and
    /// game without a view. End disposes them.
    /// </summary>
    private readonly CompositeDisposable _roomHandlers = [];
    /// <summary>
    /// Set once the first join has been asked for and not reset afterwards, so it does not tell
    /// whether the connection is up now.
    /// </summary>
    private bool _isConnected;
    /// <summary>
    /// Set on exit and not cleared again; it stops both state updates and the following of links.
    /// </summary>
    private bool _leaving;

    /// <summary>The table of a link that was opened while this one is still being laid.</summary>
    private string _nextRoomId = "";

    private ILobbyView? _view;

    public LobbyPresenter() : this(new BrindleGamesModel(), new FirebaseModel(), new GameHandlerModel(), new LobbyModel(), new ChatModel())
    {
    }

    public void AttachView(ILobbyView view)
    {
        _view = view;
        _disposables.Clear();
        var toViewModel = BrindlePlayerViewModelMapper.Default;
        // ConnectingState has two subscribers: one refreshes the shown state, the other retries
        // FollowLink, so a link that came during an attempt is taken up when that attempt ends.
        _disposables.Add(
            lobbyModel.MainPlayer().Map(toViewModel.Map).Subscribe(view.SetMainPlayerProfile),
            lobbyModel.OpponentPlayer().Map(toViewModel.Map).Subscribe(view.SetOpponentPlayerProfile),
            lobbyModel.GameStartedEvent().Filter(static start => !start.IsNone).Subscribe(OnGameStarted),
            firebaseModel.OnReceiveDynamicLink().Subscribe(OnReceiveDynamicLink),
            chatModel.OnReceiveChatMessage().Filter(static args => args.Message.MessageType == ChatMessageType.Custom)
                .Subscribe(args => view.ShowChatMessage(ChatMessageViewModelMapper.Default.Map(args, chatModel))),
            lobbyModel.ConnectingState().Subscribe(_ => InvalidateLobbyState()),
            lobbyModel.ConnectingState().Subscribe(_ => FollowLink()));
        _roomHandlers.Add(
            lobbyModel.GameState().Subscribe(OnGameStateChanged),
            lobbyModel.ActiveRoom().Subscribe(_ => InvalidateLobbyState()));
        _disposables.Add(_lobby.Subscribe(view.SetLobby));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void OnCreateView(string inviteRoomId)
    {
        // Not awaited, so joining does not wait for the chat; StartChat logs its own failures.
        StartChat().Forget();

        // Whoever does not get in at once may try again.
        _lobby.Set(_lobby.Get() with { ReconnectRoomId = inviteRoomId });
        ConnectAndJoin(inviteRoomId);
        // Set only after the first join was asked for, which holds back a link that came earlier.
        // The FollowLink below then uses it at once or, if an attempt is in progress, leaves it
        // for the next change of ConnectingState.
        _isConnected = true;
        FollowLink();
    }

    public void TrackLobbyOpen() => _lobbyOpenHandlerFunction.Execute();

    /// <summary>The connection stays, as a game at the table needs its room.</summary>
    public void End()
    {
        // The handlers go first, so nothing the model publishes while being disposed reaches
        // _lobby through them.
        _roomHandlers.Dispose();
        lobbyModel.Dispose();
    }

    public void OnLobbySettingsDialogResult(LobbySettingsDialogResult result)
    {
        // Checked again although the dialog opens only under the same condition, since the game
        // may have started or the host changed meanwhile. The null-forgiving operators rely on
        // IsNone being true whenever the game or the score is missing.
        if (!result.IsNone && _lobby.Get() is { IsMaster: true, IsGameStarted: false })
            lobbyModel.CreateGame(GameIdConverter.ToGameId(result.SelectedGame!.Id), result.SelectedWinScore!.Value);
    }

    public void OnBtnReconnectClick()
    {
        // The id is that of the invitation, of the last followed link or of the last active room,
        // whichever was written latest.
        if (_lobby.Get() is { HasReconnectRoomId: true } lobby)
            ConnectAndJoin(lobby.ReconnectRoomId);
    }

    public void OnBtnNewLobbyClick() => ConnectAndJoin("");

    public void OnBtnExitLobbyClick()
    {
        // Must come first: changes published by the two calls below would otherwise be shown as an
        // ended table, or let a waiting link start a new join.
        _leaving = true;
        lobbyModel.Dispose();
        lobbyModel.Disconnect();
        _view?.Close();
    }

    public void OnBtnGameSettingsClick()
    {
        if (_lobby.Get() is { IsMaster: true, IsGameStarted: false } lobby)
            _view?.OpenLobbySettingsDialog(new(lobby.ActiveGame.Id, lobby.WinGameScore));
    }

    public void OnBtnReturnToGameClick()
    {
        if (_lobby.Get().IsGameStarted)
            _view?.OpenGame();
    }

    /// <summary>Puts the invitation where the player can paste it into any message.</summary>
    public void OnBtnInviteClick()
    {
        if (!IsActive(lobbyModel.ActiveRoom().Get()))
            return;

        GameHost.Current?.Clipboard = InvitationTo(lobbyModel.ActiveRoom().Get());
        _view?.ShowInvitationCopied();
        _lobbyInviteSendHandlerFunction.Execute();
    }

    /// <remarks>Each game is created anew: the room may have seen the end of one that this player only knows the name of.</remarks>
    public void OnBtnStartGameClick()
    {
        var offered = lobbyModel.GameState().Get();
        // A running game is not created again, and an empty state has no game or score to copy.
        // The new game has to exist before StartGame is called.
        if (!offered.IsEmpty && offered.GameRunningState != TriggerState.Active)
            lobbyModel.CreateGame(offered.Game, offered.MaxScore);
        lobbyModel.StartGame();
    }

    public void OnMainPlayerCardClick() => _view?.OpenPlayerCardDialog(true);

    public void OnOpponentPlayerCardClick() => _view?.OpenPlayerCardDialog(false);

    public void PostMessage(string message)
    {
        _lobbyChatMessageSendHandlerFunction.Execute();
        chatModel.SendMessage(ChatMessageType.Custom, message);
    }

    /// <summary>
    /// A null room fails the pattern too and counts as inactive.
    /// </summary>
    private static bool IsActive(BrindleRoom room) => room is { IsUnreachable: false, IsOnline: true };

    /// <summary>The code alone where no link could be made.</summary>
    private static string InvitationTo(BrindleRoom room)
    {
        var code = RoomCode.Show(room.Id);
        // A null or malformed link makes TryCreate return false instead of throwing.
        if (!Uri.TryCreate(room.Properties.InviteLink, UriKind.Absolute, out var link))
            return code;

        // A translation without [code] would leave the code out of the text, since Replace changes
        // nothing when the placeholder is missing.
        var text = StringId.LobbyInvitationText.ToText()
            .Replace("[name]", StringId.GameTitle.ToText(), StringComparison.Ordinal)
            .Replace("[code]", code, StringComparison.Ordinal);
        return $"{text}\n{link.AbsoluteUri}";
    }

    private void ConnectAndJoin(string roomId)
    {
        lobbyModel.Connect();
        lobbyModel.Login();
        // An active room is kept, so asking to reconnect or for a new table does not leave it.
        // FollowLink has no such check: a link can lead from one table to another.
        if (!IsActive(lobbyModel.ActiveRoom().Get()))
            lobbyModel.CreateOrJoinLobby(roomId).Forget();
    }

    private async Task StartChat()
    {
        try
        {
            await chatModel.Initialize();
            // Runs only once Initialize has finished; InvalidateLobbyState shows the history again
            // when another room is entered.
            ShowHistory();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void ShowHistory()
    {
        // Filtering comes before TakeLast, so other message types don't use up the limit: of 50
        // messages with 30 custom ones, the last 20 custom ones are shown in their order.
        var history = chatModel.GetMessagesHistory().Where(static message => message.MessageType == ChatMessageType.Custom).TakeLast(MaxHistoryMessagesCount);
        _view?.SetChatMessages(
            [.. history.Select(message => ChatMessageViewModelMapper.Default.Map(message, chatModel.GetChatMember(message.SenderId), chatModel))]);
    }

    private void OnGameStarted(GameEvent start)
    {
        gameHandlerModel.HandleGameEvent(start);
        _view?.OpenGame();
    }

    private void OnReceiveDynamicLink(DynamicLinkPayload link)
    {
        if (link is not { LinkType: DynamicLinkType.LobbyInvite, LobbyRoomId: { Length: > 0 } roomId })
            return;

        // A newer link replaces one that is still waiting.
        _nextRoomId = roomId;
        FollowLink();
    }

    private void FollowLink()
    {
        // Returning here loses nothing: the id stays in _nextRoomId for a later call.
        if (_nextRoomId.Length == 0 || !_isConnected || _leaving || lobbyModel.ConnectingState().Get() == OperationState.InProgress)
            return;

        var roomId = _nextRoomId;
        // Cleared before joining, because the join changes ConnectingState, which calls this
        // method again; with the id still set, the same table would be asked for twice.
        _nextRoomId = "";
        // Remembered so that the player can retry with the reconnect button if this join fails.
        _lobby.Set(_lobby.Get() with { ReconnectRoomId = roomId });
        lobbyModel.CreateOrJoinLobby(roomId).Forget();
    }

    private void InvalidateLobbyState()
    {
        if (_leaving)
        {
            Log.Info("Ignore InvalidateLobbyState Call - Leaving the Scene");
            return;
        }

        var room = lobbyModel.ActiveRoom().Get();
        var isActive = IsActive(room);
        var roomCode = isActive ? RoomCode.Show(room.Id) : "";
        // Has to be worked out before _lobby is overwritten, as it compares with the code shown so
        // far. The first update in a room gives true and later ones give false. Losing the room
        // empties the code, so coming back counts as entering again.
        var hasEntered = isActive && roomCode != _lobby.Get().RoomCode;
        // Copying with "with" keeps the game fields that OnGameStateChanged wrote. An inactive
        // room leaves the last ReconnectRoomId in place, so the way back is not lost. An attempt
        // in progress shows as Creating even while the room is active.
        _lobby.Set(_lobby.Get() with
        {
            RoomCode = roomCode,
            ReconnectRoomId = isActive ? room.Id : _lobby.Get().ReconnectRoomId,
            IsMaster = room.IsMaster,
            HasOpponentPlayer = room.IsFilled,
            State = lobbyModel.ConnectingState().Get() == OperationState.InProgress ? LobbyState.Creating : isActive ? LobbyState.Ready : LobbyState.Ended,
        });
        if (hasEntered)
            ShowHistory();
    }

    /// <summary>
    /// A game that the games model doesn't know shows as None but still counts as created, because
    /// IsGameCreated depends on the state alone.
    /// </summary>
    private void OnGameStateChanged(GameState state) => _lobby.Set(_lobby.Get() with
    {
        ActiveGame = brindleGamesModel.GetBrindleGame(GameIdConverter.ToBrindleGameId(state.Game)) is { } game && !state.IsEmpty
            ? BrindleGameViewModelMapper.Default.Map(game)
            : BrindleGameViewModel.None,
        IsGameCreated = !state.IsEmpty,
        IsGameStarted = !state.IsEmpty && state.GameRunningState == TriggerState.Active,
        WinGameScore = state.MaxScore,
    });
}
