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

    /// <summary>What is left for a turn that should have been played while something covered the table.</summary>
    private static readonly TimeSpan s_lastCall = TimeSpan.FromSeconds(5);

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
            var time = Model.Config.GetGameCompleteTurnTimer();
            View.StartMainPlayerTurnTimer(GetTurnTime(time), GetPassedTime(time - s_lastCall));
            if (mustDraw)
                View.NotifyMainPlayerMustPickDiceFromBoneyard();
        }
        else
        {
            var time = Model.Config.GetGameWaitTurnTimer();
            View.StartOpponentPlayerTurnTimer(GetTurnTime(time), GetPassedTime(time - (2 * s_lastCall)));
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

    /// <summary>Friends in a lobby may think as long as they like.</summary>
    private float GetTurnTime(TimeSpan time) => Local.IsLobbyGame ? float.MaxValue : (float)time.TotalSeconds;

    /// <summary>Both players see the same clock, which has run since the turn began, also behind a result or an ad.</summary>
    private float GetPassedTime(TimeSpan most) => (float)Math.Min(Model.Remote.GetTurnTime().TotalSeconds, most.TotalSeconds);

    private IEnumerator WhileTableIsOpen(IEnumerator steps)
    {
        while (Local.IsGameSceneOpen && steps.MoveNext())
            yield return steps.Current;
    }
}
