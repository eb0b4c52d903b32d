/*
 * Closes a round in fixed steps, with its figures taken from the event's snapshot. ShowLastMove
 * stops the clocks and shows the final board, ClearTable puts the result hands in place of the
 * playing hands, and CountHands shows the reason, the pips and the points. Execute then sets the
 * result and waits for the client. After a round an ad break follows; after a game there is one
 * only if an ad is available, and then the game is finished.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Opens both hands, counts, and shows what the round or the game has brought.</summary>
public sealed class RoundOverController(PresenterGameModel model, IGameView view, GameEvent gameEvent) : GameEventController(model, view)
{
    private const string RoundEndPlacement = "Inter_RoundEnd";
    private const string GameOverPlacement = "Inter_GameOver";

    /// <summary>Shown in place of the pips by whoever has none left.</summary>
    private const int EmptyHand = -1;

    private readonly GameState _state = gameEvent.DataSnapshot!;
    /// <summary>
    /// The newest result is the last in the list, which must not be empty.
    /// </summary>
    private readonly RoundResult _result = gameEvent.DataSnapshot!.RoundResults[^1];

    private bool IsGameOver => gameEvent.Id == GameEventId.GameOver;

    private bool IsDomino => _result.Reason == EndRoundReasonVariant.Domino;

    public override IEnumerator Execute()
    {
        yield return ShowLastMove();
        yield return ClearTable();
        yield return CountHands();
        // Whatever covers the table now has to go before the result is set.
        yield return WaitWhenClientReady();

        Local.SetBannerVisible(false);
        Local.SetRoundResult(_state);
        yield return WaitWhenClientReady();

        if (!IsGameOver)
        {
            yield return BreakForAd(RoundEndPlacement);
            yield break;
        }

        if (Model.Ads.IsAdAvailableForUser(AdType.Interstitial, GameOverPlacement))
            yield return BreakForAd(GameOverPlacement);
        Model.GameHandler.FinishGame();
    }

    private IEnumerator ShowLastMove()
    {
        View.StopPlayerTurnTimer();
        View.StopStartTurnReminder();
        Local.SetBannerVisible(false);
        Local.SetChatPannelVisible(false);
        Local.SetChatOpenBtnVisible(false);
        yield return SetBoneyardVisible(false);

        Local.SetPlayersHand(_state.PlayersHands);
        Local.SetBoardDices(_state.BoardDices);
        // One's own last move is looked at for 0.12 seconds, any other for 0.43. The check for
        // actions also keeps the index off an empty list.
        var isOwnMove = _state.HasRoundActions && IsMain(_state.RoundActions[^1].InstigatorId);
        yield return new WaitSeconds(isOwnMove ? 0.12f : 0.43f);
    }

    private IEnumerator ClearTable()
    {
        Local.ClearPlayerBoneyardSelection();
        Local.ClearPlayerHandSelection();
        Local.ClearPlayersHand();
        Local.SetBoardVisible(false);
        yield return new WaitSeconds(0.43f);

        Local.ClearBoardDices();
        // Taken from the snapshot again, since the local hands have just been cleared.
        Local.SetResultPlayersHand(_state.PlayersHands);
        View.Recycle();
    }

    private IEnumerator CountHands()
    {
        // A domino in the middle of a game goes without a reason; a block or the end of the game
        // gets one.
        if (IsGameOver || !IsDomino)
        {
            View.ShowEndRoundReason(EndRoundReasonMapper.Default.Map(_result.Reason, _state.MaxScore));
            yield return new WaitSeconds(0.73f);
        }

        View.ShowMainPlayerHandWeight(GetHandWeight(Local.MainPlayerId));
        View.ShowOpponentPlayerHandWeight(GetHandWeight(Local.OpponentPlayerId));
        yield return new WaitSeconds(0.53f);

        // A round that brings its winner no points skips the score and goes straight to the last
        // wait.
        if (_result.WinnerScore >= 1)
        {
            // Shows the gain at once and the total 0.8 seconds later, while the waits of 0.44 and
            // 2.14 seconds here go on.
            PlayBeside(InvalidateWinnerScore());
            yield return new WaitRealSeconds(0.44f);
        }

        yield return new WaitSeconds(2.14f);
    }

    /// <summary>
    /// After a domino the winner gets -1 and the other player his pips; after a block both get
    /// their pips.
    /// </summary>
    private int GetHandWeight(string playerId) => IsDomino && _result.WinnerId == playerId ? EmptyHand : _result.GetPlayerDicesScore(playerId);

    private IEnumerator InvalidateWinnerScore()
    {
        ShowDeltaScore(_result.WinnerId, _result.WinnerScore);
        yield return new WaitSeconds(0.8f);
        SetScore(_result.WinnerId, _result.GetPlayerScore(_result.WinnerId));
    }

    private IEnumerator BreakForAd(string placement) => ExecuteChild(new AdBreakController(Model, View, placement));
}
