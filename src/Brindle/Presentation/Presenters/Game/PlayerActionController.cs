/*
 * Carries one action of a player through to the next turn. Execute stops the clocks, has
 * PlayAction show the action through a child controller or as a pass, and then sets hands and
 * boneyard from the snapshot. Only after that does it start the next clock and open the boneyard
 * where a draw is due.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Shows what a player did, and whose turn it is then.</summary>
public sealed class PlayerActionController(PresenterGameModel model, IGameView view, GameEvent gameEvent) : GameEventController(model, view)
{
    private readonly GameState _state = gameEvent.DataSnapshot!;
    private readonly PlayerAction _action = gameEvent.InstigatorAction!;

    /// <summary>Drawing a tile does not end the turn.</summary>
    private bool EndsTurn => _action.ActionVariant != PlayerActionId.PickDice;

    public override IEnumerator Execute()
    {
        // A draw leaves the clock running, as the same turn goes on.
        if (EndsTurn)
            View.StopPlayerTurnTimer();
        if (IsMain(_action.InstigatorId))
            View.StopStartTurnReminder();
        yield return PlayAction();

        // Sets the hands of both sides, where the child controllers set only that of the player
        // who acted.
        Local.SetPlayersHand(_state.PlayersHands);
        Local.SetBoneyardDices(_state.Boneyard, IsMain(_state.ActivePlayerId));
        View.Recycle();

        // With no active player there is no turn to start, so neither clock nor boneyard is
        // touched.
        if (!string.IsNullOrEmpty(_state.ActivePlayerId))
        {
            if (EndsTurn)
                StartPlayerTimer(_state);
            if (_state.IsPlayerMustPickBoneyardDice(_state.ActivePlayerId))
                yield return SetBoneyardVisible(true);
        }

        yield return null;
    }

    /// <summary>
    /// Whatever is neither a drop nor a draw is shown as a pass.
    /// </summary>
    private IEnumerator PlayAction() => _action.ActionVariant switch
    {
        PlayerActionId.DropDice => ExecuteChild(new DropDiceActionController(Model, View, gameEvent)),
        PlayerActionId.PickDice => ExecuteChild(new PickDiceActionController(Model, View, gameEvent)),
        _ => Pass(),
    };

    private IEnumerator Pass()
    {
        if (IsMain(_action.InstigatorId))
            View.NotifyMainPlayerPassed();
        else
            View.NotifyOpponentPlayerPassed();
        yield return new WaitSeconds(ShowTime);
    }
}
