/*
 * Describes each dice on the board for display: whether the active hand dice can connect to it,
 * what that scores, which hints are shown and how it is marked. It reads all this from the game
 * model on each call and keeps no state.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class BoardDiceViewModelMapper : IBoardDiceViewModelMapper
{
    public static IBoardDiceViewModelMapper Default { get; } = new BoardDiceViewModelMapper();

    public List<BoardDiceViewModel> Map(ILocalGameModel boardModel) => [.. boardModel.BoardDices.Select(dice => Map(dice, boardModel))];

    private static BoardDiceViewModel Map(BoardDice dice, ILocalGameModel boardModel)
    {
        // A dice missing from the connections is not connectable; openEnds then holds its default
        // value, and the selection state stays None.
        var isConnectable = boardModel.PlayerActiveDiceConnections.TryGetValue(dice, out var openEnds);
        return new(dice)
        {
            IsConnectable = isConnectable,
            Score = Fives.PointsOf(openEnds),
            IsPinVisible = boardModel.IsShowingPins,
            IsSpinnerVisible = boardModel.IsHighlightSpinner,
            IsScoringHintVisible = boardModel.IsShowingScoringHints,
            PlayerHasConfirmedDice = boardModel.IsPlayerActiveDiceConfirmed,
            HasEmptySlot = dice.HasEmptySlot,
            SelectionState = isConnectable ? GetSelectionState(dice, boardModel) : BoardDiceSelectionState.None,
        };
    }

    /// <summary>
    /// Reached for connectable dices only. With two of them and none chosen, both show Question.
    /// Once the first is chosen it stays at Question and the second turns to Rejected; confirming
    /// makes the first Selected.
    /// </summary>
    private static BoardDiceSelectionState GetSelectionState(BoardDice dice, ILocalGameModel boardModel)
    {
        var handDice = boardModel.PlayerActiveHandDice;
        // Without a hand dice that can be placed there is nothing to ask the player.
        if (handDice.IsNone || !handDice.CanBePlaced)
            return BoardDiceSelectionState.None;

        var chosen = boardModel.PlayerBoardConnectionDice;
        if (chosen.IsNone)
            return BoardDiceSelectionState.Question;
        if (!chosen.Equals(dice))
            return BoardDiceSelectionState.Rejected;
        return boardModel.IsPlayerActiveDiceConfirmed ? BoardDiceSelectionState.Selected : BoardDiceSelectionState.Question;
    }
}
