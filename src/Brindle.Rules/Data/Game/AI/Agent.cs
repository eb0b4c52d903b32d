/*
 * Plays one seat by listening to the game's state and answering through the game controller. Each
 * state change that finds the seat on turn, under autopilot or with a turn to finish, plans an
 * action, waits for the thinking time and then calls Move. Move does one thing only, a draw or a
 * placement, so a turn with several draws goes on through further state changes. SetAutopilot and
 * CompleteMove call Move directly, without the wait. Dispose ends the subscription and calls off a
 * planned action.
 */
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Game.AI;

/// <summary>Plays a seat on its own: every turn under autopilot, else the turns that it is asked to finish. It sees all tiles.</summary>
public class Agent : IDisposable
{
    private readonly BrindleGameModel _gameModel;
    private readonly IBrindleGameController _gameController;
    private readonly IGameClock _clock;
    private PlayerActionId _lastCompletedAction = PlayerActionId.Pass;
    private AgentMode _thinkingMode = AgentMode.HumanBehaviour;
    private bool _randomPickMode;
    private int _missChance;
    private bool _autopilot;
    /// <summary>
    /// Set by CompleteMove and cleared by the first state change that finds the seat not on turn.
    /// </summary>
    private bool _executeUntilMoveCompleted;
    /// <summary>
    /// Set when an action is planned; Move and Dispose clear it, so a wait that ends afterwards
    /// finds nothing left to do.
    /// </summary>
    private bool _executionPlanned;
    private IDisposable? _subscription;

    public Agent(string playerId, IBrindleGameController gameController, BrindleGameModel gameModel, IGameClock clock)
    {
        PlayerId = playerId;
        _gameController = gameController;
        _gameModel = gameModel;
        _clock = clock;
        // Comes last, so that a state delivered during the subscription finds the fields set.
        _subscription = gameModel.GetGameStateObservalbe().Subscribe(OnGameStateChanged);
    }

    public string PlayerId { get; }

    public bool IsActive => _subscription is not null;

    /// <summary>Has the agent play every turn. One that has already begun is played at once.</summary>
    public void SetAutopilot(bool autopilot)
    {
        // Only the change from off to on plays at once; a repeated call with true adds no second
        // move.
        var isNew = autopilot && !_autopilot;
        _autopilot = autopilot;
        if (isNew && IsActivePlayer())
            Move();
    }

    /// <summary>How many moves of a hundred are left to luck.</summary>
    public void SetMissChance(int missChance) => _missChance = missChance;

    public void SetThinkingMode(AgentMode thinkingMode) => _thinkingMode = thinkingMode;

    /// <summary>Whether any tile of the boneyard is drawn, instead of the first.</summary>
    public void SetRandomPickingMode(bool enabled) => _randomPickMode = enabled;

    /// <summary>Finishes the turn, beginning at once.</summary>
    public ErrorVariant CompleteMove()
    {
        // Set before the move, so that state changes it causes already see that the turn is to be
        // finished. Off turn it becomes false, and Move returns the error.
        _executeUntilMoveCompleted = IsActivePlayer();
        return Move();
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        _subscription?.Dispose();
        _subscription = null;
        _executionPlanned = false;
    }

    private void OnGameStateChanged(GameState state)
    {
        if (!IsActivePlayer())
        {
            _executeUntilMoveCompleted = false;
            return;
        }

        if (!_autopilot && !_executeUntilMoveCompleted)
            return;

        _executionPlanned = true;
        ThinkAndExecute(state).Forget();
    }

    private async Task ThinkAndExecute(GameState state)
    {
        var thinkTime = ThinkTime.Of(_thinkingMode, state, PlayerId, _lastCompletedAction == PlayerActionId.PickDice);
        // The wait shrinks with the clock's speed: 1200 ms at scale 3 become 400 ms. A scale of 0
        // counts as 1, which avoids a division by zero.
        if (thinkTime > 0)
            await _clock.Wait(TimeSpan.FromMilliseconds(thinkTime / Math.Max((int)_clock.TimeScale, 1)));
        if (_executionPlanned)
            Move();
    }

    private ErrorVariant Move()
    {
        _executionPlanned = false;
        if (!IsActivePlayer())
        {
            Log.PublicWarning("Agent is not active!");
            return ErrorVariant.PlayerIsNotActive;
        }

        // A draw that the model demands comes before any look at the hand.
        if (_gameModel.IsPlayerMustPickBoneyardDice(PlayerId))
            return Pick();

        var playable = _gameModel.GetPlayerDices(PlayerId)!.Dices.FindAll(static dice => dice.CanBePlaced);
        if (playable.Count == 0)
        {
            Log.PublicWarning("Agent out of moves!");
            return ErrorVariant.PlayerIsNotActive;
        }

        var variant = _gameModel.GetGameVariant();
        var slots = _gameModel.GetBoardEmptySlots();
        // Without open slots the board has no tile to connect to, so an opening tile goes down
        // with Dice.None as its target.
        if (slots.Count == 0)
            return Drop(AgentChoice.FindOpening(variant, playable), Dice.None);

        // The opponent is the first player with another id, so there must be a second player with
        // a hand.
        var opponent = _gameModel.GetPlayerDices(_gameModel.GetPlayersIds().Find(id => id != PlayerId)!)!;
        var move = AgentChoice.FindMove(variant, playable, slots, opponent, _missChance);
        return Drop(move.ActionDice, move.TargetDice);
    }

    private ErrorVariant Pick()
    {
        _lastCompletedAction = PlayerActionId.PickDice;
        return _randomPickMode ? _gameController.PickRandomBoneyardDice(PlayerId) : _gameController.PickSequentialBoneyardDice(PlayerId);
    }

    private ErrorVariant Drop(Dice dice, Dice connectTo)
    {
        _lastCompletedAction = PlayerActionId.DropDice;
        return _gameController.CompleteMove(PlayerId, dice, connectTo);
    }

    private bool IsActivePlayer() =>
        PlayerId.Length > 0 && _gameModel.IsGameStarted() && _gameModel.IsRoundStarted() && _gameModel.GetActivePlayerId() == PlayerId;
}
