/*
 * Builds the table from a single game state, so it needs nothing from the events before it.
 * Execute clears the view and stops the old clock, waits until the client is ready, and has
 * ShowTable fill the local models and scores. The board is made visible only after that. Clock,
 * banner and boneyard come last, as they depend on who is to move.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Game;

/// <summary>Lays a round out on the table, whether it begins or goes on.</summary>
public sealed class RoundStartController(PresenterGameModel model, IGameView view, GameState gameState) : GameEventController(model, view)
{
    /// <summary>Whoever read the last result for long finds that the opponent has moved: the table is seen as it was first.</summary>
    private const float LookTime = 1;

    public override IEnumerator Execute()
    {
        View.Clear();
        View.StopPlayerTurnTimer();
        yield return WaitWhenClientReady();
        yield return SetBoneyardVisible(false);

        ShowTable();
        yield return new WaitSeconds(ShowTime);

        // A round that is merely resumed gets no hint, nor does one for which GetRoundStartHint
        // finds none.
        if (gameState.IsRoundJustStarted && GetRoundStartHint() is { } hint)
            View.NotifyRoundStarted(hint.ToText());
        View.Recycle();
        Local.SetBoardVisible(true);
        Local.SetChatOpenBtnVisible(true);
        yield return new WaitSeconds(ShowTime);

        // Without an active player no clock is started.
        if (!string.IsNullOrEmpty(gameState.ActivePlayerId))
            StartPlayerTimer(gameState);
        Local.SetBannerVisible(true);
        if (gameState.IsPlayerMustPickBoneyardDice(gameState.ActivePlayerId))
            yield return SetBoneyardVisible(true);
        // The main player may move at once; otherwise the table is held for LookTime before the
        // next event.
        yield return IsMain(gameState.ActivePlayerId) ? null : new WaitSeconds(LookTime);
    }

    /// <summary>
    /// Sets everything without waiting, so no half-filled table is left between two steps.
    /// </summary>
    private void ShowTable()
    {
        Local.SetGame(gameState.Game);
        Local.SetRound(gameState.Round);
        Local.SetBoardDices(gameState.BoardDices);
        Local.SetPlayersHand(gameState.PlayersHands);
        Local.SetBoneyardDices(gameState.Boneyard, IsMain(gameState.ActivePlayerId));
        View.SetMainPlayerScore(gameState.GetPlayerScore(Local.MainPlayerId));
        View.SetOpponentPlayerScore(gameState.GetPlayerScore(Local.OpponentPlayerId));
    }

    /// <summary>Who opens, and why, where that is not plain.</summary>
    private StringId? GetRoundStartHint()
    {
        // The first round has no earlier result to go by, so its hint is the same in each kind of
        // game.
        if (gameState.Round <= 1)
            return StringId.Game_Hint_RoundStart_HighestDouble;
        // Later rounds are explained only in AllFives, by the result of the round before: round 3
        // looks for that of round 2, and gives no hint if there is none.
        if (gameState.Game != GameId.AllFives || gameState.RoundResults.FirstOrDefault(result => result.Round == gameState.Round - 1) is not { } last)
            return null;

        return last.Reason == EndRoundReasonVariant.Domino
            ? StringId.Game_Hint_RoundStart_WinnerStartWithAny
            : StringId.Game_Hint_RoundStart_ReasonBlock;
    }
}
