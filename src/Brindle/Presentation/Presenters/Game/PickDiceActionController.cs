/*
 * Opens the boneyard, sets it and the hand from the event's snapshot, and closes it again if no
 * further draw is due.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities.Game;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Brings a tile from the boneyard into a hand.</summary>
public sealed class PickDiceActionController(PresenterGameModel model, IGameView view, GameEvent gameEvent) : GameEventController(model, view)
{
    public override IEnumerator Execute()
    {
        var state = gameEvent.DataSnapshot!;
        var playerId = gameEvent.InstigatorAction!.InstigatorId;
        yield return SetBoneyardVisible(true);

        // The second argument tells whether the main player is to move.
        Local.SetBoneyardDices(state.Boneyard, IsMain(state.ActivePlayerId));
        Local.SetPlayerHand(playerId, state.PlayersHands.First(hand => hand.OwnerId == playerId));
        View.DoPlayPickDiceFeedback();
        // Stays open while the active player must still draw, so it does not close and reopen
        // between two draws.
        if (!state.IsPlayerMustPickBoneyardDice(state.ActivePlayerId))
            yield return SetBoneyardVisible(false);
        yield return null;
    }
}
