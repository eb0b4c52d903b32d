/*
 * Plays a tile's way from hand to board, taking hand, board and score from the event's snapshot.
 * Execute closes the boneyard and sets the table first, then shows the points through
 * ShowMoveScore. The new total comes from InvalidateGameScore, which runs beside these steps and
 * may outlast them.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Brings a tile from a hand onto the board, and its points to the player.</summary>
public sealed class DropDiceActionController(PresenterGameModel model, IGameView view, GameEvent gameEvent) : GameEventController(model, view)
{
    private readonly GameState _state = gameEvent.DataSnapshot!;
    /// <summary>
    /// The event must name its action: without one, construction already fails here.
    /// </summary>
    private readonly string _playerId = gameEvent.InstigatorAction!.InstigatorId;
    private readonly PlayerActionResult _moveResult = gameEvent.InstigatorAction!.Result;

    public override IEnumerator Execute()
    {
        yield return SetBoneyardVisible(false);

        // The snapshot must hold a hand of this player, or First throws.
        Local.SetPlayerHand(_playerId, _state.PlayersHands.First(hand => hand.OwnerId == _playerId));
        Local.SetBoardDices(_state.BoardDices);
        View.DoDropDiceFeedback();
        if (_moveResult.SpinnerPlaced)
            View.NotifySpinnerPlaced();
        yield return new WaitSeconds(ShowTime);

        // A move without points skips the whole score show.
        if (_moveResult.MoveScore >= 1)
            yield return ShowMoveScore();
        yield return null;
    }

    private IEnumerator ShowMoveScore()
    {
        View.PlayBoardScoreAnimation();
        View.PlayOnScoreSfx();
        if (IsMain(_playerId))
            View.NotifyMainPlayerScore(_moveResult.MoveScore);
        else
            View.NotifyOpponentPlayerScore(_moveResult.MoveScore);
        // Not waited for: the gain shows after 0.8 seconds and the total after 1.6, while this
        // method goes on after 0.7.
        PlayBeside(InvalidateGameScore());
        yield return new WaitSeconds(0.7f);
    }

    private IEnumerator InvalidateGameScore()
    {
        yield return new WaitSeconds(0.8f);
        ShowDeltaScore(_playerId, _moveResult.MoveScore);
        yield return new WaitSeconds(0.8f);
        SetScore(_playerId, _state.GetPlayerScore(_playerId));
    }
}
