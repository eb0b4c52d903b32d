/*
 * Draws pictures of tiles on a bare table that is filled directly, with no game behind it. Each
 * entry of s_all pairs a picture's name with an action that arranges the board, the hand or the
 * boneyard. Draw picks the wanted entries, gives each one a fresh table, sets the application's
 * style, runs the action and takes the picture. The boards come from seeded random numbers, so the
 * seed decides which tiles lie there.
 */
using System.Numerics;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Tests.Presentation.UI.Game;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using static Kestrova.Common.Tests.Presentation.UI.Game.TileTable;

namespace Kestrova.Gallery;

/// <summary>The tiles in every state, on a table without a game.</summary>
internal static class TileScreens
{
    private static readonly (string Name, Action<TileTable> Show)[] s_all =
    [
        ("TilesChoice", static table => ShowChoice(table)),
        ("TilesHeld", static table =>
        {
            // The tile (4, 2) looked up next is one of those ShowChoice deals, so the hand must be
            // dealt first. The press is never released, which leaves the tile held away from its
            // place.
            ShowChoice(table);
            var from = table.PlaceOf(table.Dice(4, 2));
            table.Host.Press(from).Move(from + new Vector2(200, 300));
        }),
        ("TilesAll", static table => table.Board.SetBoardDices(OnBoard(RandomBoards.Play(new Random(1), hasSpinner: true)))),
        ("TilesBoneyard", static table =>
        {
            table.Board.SetBoardDices(OnBoard(RandomBoards.Play(new Random(2), hasSpinner: true, count: 14)));
            table.Board.CoveredHeight = 900;
            // Ids 0 to 13 give the tiles (id % 7, 0), so 9 becomes (2, 0). Ids 4 and 8 hold no
            // tile, 2 is confirmed, and 11 to 13 are locked.
            table.Boneyard.SetBoneyard(new(true, [.. Enumerable.Range(0, 14).Select(static id => new BoneyardDiceViewModel(id, id is 4 or 8 ? Dice.None : new(id % 7, 0))
            {
                SelectionState = id == 2 ? DiceSelectionState.Confirmed : DiceSelectionState.None,
                IsLocked = id > 10,
            })]));
            table.Boneyard.SetVisible(true);
        }),
        .. StyleId.DiceView.Values.Select(static style => ($"TilesOf{style}", (Action<TileTable>)(table => ShowStyle(table, style)))),
    ];

    public static void Draw(ScreenPictures pictures)
    {
        foreach (var (name, show) in s_all.Where(screen => pictures.IsWanted(screen.Name)))
        {
            using var table = new TileTable();
            // The environment is shared by all tables, so the style is set again for each picture
            // rather than once.
            EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, StyleId.Application.DefaultGreen, notify: true);
            show(table);
            pictures.Take(table.Host, name, SystemLanguage.English, 1, []);
        }
    }

    /// <summary>One style at its smallest, on a full board, and in the hand.</summary>
    private static void ShowStyle(TileTable table, string style)
    {
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.DiceView, style, notify: true);
        table.Board.SetBoardDices(OnBoard(RandomBoards.Play(new Random(1), hasSpinner: true)));
        table.Deal(InHand(5, 3), InHand(6, 4, state: DiceSelectionState.Selected), InHand(2, 1), InHand(3, 5, isLocked: true), InHand(0, 6, isLocked: true));
    }

    private static void ShowChoice(TileTable table)
    {
        // Counts the tiles with an empty slot while the query runs, so the query must be
        // enumerated just once and in order.
        var ends = 0;
        // Score is read before SelectionState raises the counter. The first open tile gets score 0
        // and state 1, the second 5 and state 2, the third 10 and state 3, and the fourth 15 and
        // state 1 again. Tiles without an empty slot stay at None.
        table.Board.SetBoardDices([.. RandomBoards.Play(new Random(8), hasSpinner: true, count: 9).Select(dice => new BoardDiceViewModel(dice)
        {
            IsSpinnerVisible = true,
            IsPinVisible = true,
            IsScoringHintVisible = true,
            Score = 5 * ends,
            SelectionState = dice.HasEmptySlot ? (BoardDiceSelectionState)(1 + ends++ % 3) : BoardDiceSelectionState.None,
        })]);
        table.Deal(
            InHand(5, 3),
            InHand(6, 4, state: DiceSelectionState.Selected),
            InHand(4, 2, state: DiceSelectionState.Confirmed),
            InHand(3, 1, isLocked: true),
            InHand(1, 1, isLocked: true));
    }
}
