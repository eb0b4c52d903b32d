using System.Collections;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Core.Actions;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Plays one event of the game out on the table.</summary>
public abstract class GameEventController(PresenterGameModel model, IGameView view) : ActionController
{
    /// <summary>How long a part of the table takes to come or go.</summary>
    protected const float ShowTime = 0.33f;

    private const float DialogTime = 0.05f;
    private const float ReminderDelay = 3.5f;
    private const float DrawReminderDelay = 7.5f;

    private readonly double _arrival = Clock.Time;

    protected PresenterGameModel Model { get; } = model;

    protected IGameView View { get; } = view;

    protected ILocalGameModel Local => Model.Local;

    protected bool IsMain(string? playerId) => playerId == Local.MainPlayerId;

    /// <summary>Holds the game back while something covers the table.</summary>
    protected IEnumerator WaitWhenClientReady()
    {
        yield return new WaitSeconds(DialogTime);
        yield return new WaitUntil(() => Local.IsClientReady);
    }

    protected IEnumerator SetBoneyardVisible(bool visible)
    {
        if (Local.IsBoneyardVisible == visible)
            yield break;

        Local.SetBoneyardVisible(visible);
        yield return new WaitSeconds(ShowTime);
    }

    /// <summary>Goes on beside the event, and also after it, but not once the player has left the table.</summary>
    protected void PlayBeside(IEnumerator steps) => StartCoroutine(WhileTableIsOpen(steps));

    /// <summary>Gives the turn to whoever is to move.</summary>
    protected void StartPlayerTimer(GameState state)
    {
        var mustDraw = state.IsPlayerMustPickBoneyardDice(state.ActivePlayerId);
        if (IsMain(state.ActivePlayerId))
        {
            View.ScheduleStartTurnReminder(mustDraw ? DrawReminderDelay : ReminderDelay);
            View.StartMainPlayerTurnTimer(GetTurnTime(GetTimeToMove()));
            if (mustDraw)
                View.NotifyMainPlayerMustPickDiceFromBoneyard();
        }
        else
        {
            View.StartOpponentPlayerTurnTimer(GetTurnTime(Model.Config.GetGameWaitTurnTimer()));
            if (mustDraw)
                View.NotifyOpponentPlayerMustPickDiceFromBoneyard();
        }
    }

    protected void SetScore(string playerId, int score)
    {
        if (IsMain(playerId))
            View.SetMainPlayerScore(score);
        else
            View.SetOpponentPlayerScore(score);
    }

    protected void ShowDeltaScore(string playerId, int score)
    {
        if (IsMain(playerId))
            View.ShowMainPlayerDeltaScore(score);
        else
            View.ShowOppponentPlayerDeltaScore(score);
    }

    /// <summary>
    /// The opponent's patience runs while a result or an ad still covers this table, and without a move in time he goes on alone.
    /// What his patience exceeds a turn by is left in any case.
    /// </summary>
    private TimeSpan GetTimeToMove()
    {
        var turn = Model.Config.GetGameCompleteTurnTimer();
        if (!Model.Remote.RoomState().Get().IsOnline)
            return turn;

        var left = turn - TimeSpan.FromSeconds(Clock.Time - _arrival);
        var least = Model.Config.GetGameWaitTurnTimer() - turn;
        return left > least ? left : least;
    }

    /// <summary>Friends in a lobby may think as long as they like.</summary>
    private float GetTurnTime(TimeSpan time) => Local.IsLobbyGame ? float.MaxValue : (float)time.TotalSeconds;

    private IEnumerator WhileTableIsOpen(IEnumerator steps)
    {
        while (Local.IsGameSceneOpen && steps.MoveNext())
            yield return steps.Current;
    }
}
