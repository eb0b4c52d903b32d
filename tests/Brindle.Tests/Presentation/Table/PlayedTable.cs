/*
 * Runs a real GamePresenter against a bot, with spies in place of the view, the remote game and
 * the chat. The constructor lays the table and connects the presenter; from then on PlayUntil
 * steps the host and makes moves. What the player knows is taken from the latest calls to the
 * view, such as the hand, the board and the boneyard. Calls to the remote game pass through to a
 * real model, or wait in a queue while the line is slow. Errors from the engine log gather in
 * Faults, and disposing ends the presenter before the host.
 */
using System.Reflection;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Presenters.Game;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Core;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>A game against a bot, on a table that only writes down what it is to show. The player sees no more than that.</summary>
internal sealed class PlayedTable : IDisposable
{
    private readonly GameRepository _repository = new();
    private readonly ChatModel _silentChat = new();
    /// <summary>
    /// Holds the moves made while the line is slow, in the order in which they were made, until
    /// Deliver is called.
    /// </summary>
    private readonly Queue<Func<ErrorVariant>> _moves = new();

    public PlayedTable(GameId game = GameId.AllFives, int maxScore = 60)
    {
        EngineLog.Written += OnWritten;
        Kestrova.Brindle.BrindleGame.Install();
        KSApplication.Initialize<BrindleApplication>();
        // Wait blocks without stepping the host, so the room has to be created without needing a
        // frame.
        _repository.CreateRoom(false, BrindleRoomProperties.Matchmaking(game, _repository.RoomVersion(), maxScore), "").Wait();
        _repository.AddBotPlayer(new(BrindlePlayer.BotId, "", "", "Ada", "", "", "", "", false, IsBot: true, IsOnline: true, DateTime.UnixEpoch));
        _repository.CreateGame(game, maxScore);
        _repository.StartGame();

        // The answers are set before the presenter is attached, because a spy without one returns
        // null to whoever calls it.
        View.Answer = OnViewCalled;
        Remote.Answer = OnRemoteCalled;
        // Only incoming messages are replaced, so a test can raise them through Heard; the other
        // calls go to a real chat model.
        Chat.Answer = (method, arguments) =>
            method.Name == nameof(IChatModel.OnReceiveChatMessage) ? Heard : method.Invoke(_silentChat, arguments);
        Model = new PresenterGameModel { Remote = Remote.Object, Chat = Chat.Object };
        Presenter = new GamePresenter(Model);
        Presenter.AttachView(View.Object);
        Presenter.Connect();
        Presenter.OnViewReady();
    }

    public HeadlessHost Host { get; } = new();

    public Spy<IGameView> View { get; } = Spy<IGameView>.Create();

    public Spy<IRemoteGameModel> Remote { get; } = Spy<IRemoteGameModel>.Create();

    public Spy<IChatModel> Chat { get; } = Spy<IChatModel>.Create();

    /// <summary>What is said at the table.</summary>
    public EventsSource<OnReceiveChatMessageEventsArgs> Heard { get; } = new();

    public RemoteGameModel Game { get; } = new();

    public PresenterGameModel Model { get; }

    public GamePresenter Presenter { get; }

    public List<string> Faults { get; } = [];

    /// <summary>Moves reach the game only when they are delivered, as on a slow line.</summary>
    public bool IsLineSlow { get; set; }

    /// <summary>How long dialogs stay. Endless ones close only by hand.</summary>
    public float DialogSeconds { get; set; } = 0.5f;

    public bool IsOver => View.Count(nameof(IGameView.OpenGameResult)) > 0;

    /// <summary>Whether the ring runs for the player.</summary>
    public bool IsMyTurn => View.Calls.FindLast(static call => call.Name.EndsWith("TurnTimer", StringComparison.Ordinal)).Name ==
        nameof(IGameView.StartMainPlayerTurnTimer);

    /// <summary>
    /// Needs SetMainPlayerHand to have been called at least once.
    /// </summary>
    private List<PlayerDiceViewModel> Hand => View.Last<PlayerHandViewModel>(nameof(IGameView.SetMainPlayerHand))!.PlayerDices;

    public PlayerDiceViewModel? FittingDice => Hand.Find(static dice => dice is { IsInteractable: true, CanBePlacedOnBoard: true });

    public PlayedTable Run(float seconds)
    {
        Host.Run(seconds);
        return this;
    }

    public PlayedTable UntilMyTurn() => PlayUntil(() => IsMyTurn && FittingDice is not null);

    public PlayedTable PlayToTheEnd() => PlayUntil(() => IsOver);

    /// <summary>Plays whatever fits until it is so.</summary>
    public PlayedTable PlayUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            // At 0.05 seconds a step this allows 10,000 seconds of game time before the test fails
            // instead of looping forever.
            Assert.True(frame < 200_000, "The game stands still.");
            if (IsMyTurn)
                Move();
            Host.Step(0.05f);
        }

        return this;
    }

    /// <summary>
    /// Prefers a tile that fits and otherwise draws from the boneyard. With neither it does
    /// nothing, and PlayUntil simply steps on.
    /// </summary>
    public void Move()
    {
        if (FittingDice is { } dice)
            Drop(dice);
        else if (View.Last<BoneyardViewModel>(nameof(IGameView.SetBoneyard))!.BoneyardDices.Find(static dice => dice is { IsEmpty: false, IsLocked: false }) is { } hidden)
            Presenter.OnPlayerPickDice(hidden);
    }

    /// <summary>Picks the tile up, and lets it go at the first place that lights up.</summary>
    public void Drop(PlayerDiceViewModel dice)
    {
        Presenter.OnPlayerHandDiceSelectionChanged(dice, confirmed: true);
        // Read only after the selection, since the presenter then sends a board on which the
        // fitting places are connectable. If none is, the tile is dropped without a place being
        // chosen.
        var places = View.Last<List<BoardDiceViewModel>>(nameof(IGameView.SetBoardDices)) ?? [];
        if (places.Find(static place => place.IsConnectable) is { } place)
            Presenter.OnBoardConnectionDiceChanged(place);
        Presenter.OnPlayerDropDice(dice);
    }

    public void Deliver()
    {
        // Each move runs against the game as it is now, and its result is discarded, because the
        // presenter got its answer when the move was queued.
        while (_moves.TryDequeue(out var move))
            move();
    }

    /// <summary>
    /// Dispose calls this too, so after a test that leaves by itself the presenter is ended and
    /// detached a second time.
    /// </summary>
    public void Leave()
    {
        Presenter.End();
        Presenter.DetachView();
    }

    public void Dispose()
    {
        Leave();
        Host.Dispose();
        // The event is static, so without this a disposed table would be kept alive and go on
        // collecting errors from later tests.
        EngineLog.Written -= OnWritten;
    }

    private object? OnViewCalled(MethodInfo method, object?[] arguments)
    {
        // An infinite DialogSeconds keeps dialogs open until the test calls the presenter's result
        // handler.
        if (!float.IsFinite(DialogSeconds))
            return null;

        Action? close = method.Name switch
        {
            nameof(IGameView.ShowRoundResult) => Presenter.OnRoundResultDialogResult,
            nameof(IGameView.ShowAdBreak) => Presenter.OnAdBreakDialogResult,
            _ => null,
        };
        if (close is not null)
            _ = CloseLater(close);
        return null;
    }

    private async Task CloseLater(Action close)
    {
        // The delay lets the presenter's own call to the view return before the result comes in,
        // as with a real dialog.
        await Clock.Delay(DialogSeconds);
        close();
    }

    private object? OnRemoteCalled(MethodInfo method, object?[] arguments)
    {
        // Only methods that return an ErrorVariant are held back; queries and events reach the
        // game at once even on a slow line.
        if (!IsLineSlow || method.ReturnType != typeof(ErrorVariant))
            return method.Invoke(Game, arguments);

        _moves.Enqueue(() => (ErrorVariant)method.Invoke(Game, arguments)!);
        // The presenter is told that the move succeeded and carries on, while the game does not
        // know of it yet.
        return ErrorVariant.None;
    }

    private void OnWritten(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            Faults.Add(line);
    }
}
