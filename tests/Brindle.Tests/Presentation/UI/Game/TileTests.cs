/*
 * Checks the tile views through pointer input and fresh view models alone: playing from the hand,
 * holding a tile while things change, finding an end on the board, drawing, reuse of tiles and
 * taps on the board. Each test builds its own TileTable, acts on its host and then compares the
 * reported strings, the positions or the identity of tile objects. No rules of the game run here,
 * so a test that needs the game's answer to a drop gives it itself. Positions are measured after
 * the host has run on, except where the movement itself is the subject.
 */
using System.Numerics;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Views.Game;
using static Kestrova.Common.Tests.Presentation.UI.Game.TileTable;

namespace Kestrova.Common.Tests.Presentation.UI.Game;

public class TileTests
{
    /// <summary>
    /// Positive y is upward, so this leads from the hand toward the board and is long enough to
    /// play a tile.
    /// </summary>
    private static readonly Vector2 s_toBoard = new(0, 500);

    /// <summary>
    /// 500 up is a clear drag and plays the tile. 90 up is too short for a drag and too long for a
    /// tap, 30 still counts as a tap, and 300 sideways with 60 down goes the wrong way.
    /// </summary>
    [Theory]
    [InlineData(0, 500, "drop")]
    [InlineData(0, 90, "none")]
    [InlineData(0, 30, "drop")]
    [InlineData(300, -60, "none")]
    public void A_tile_is_played_by_a_long_drag_upward_or_by_a_tap(float x, float y, string result)
    {
        using var table = new TileTable().Deal(InHand(6, 4), InHand(3, 1));
        var home = table.PlaceOf(table.Dice(6, 4));

        table.Host.Drag(home, home + new Vector2(x, y));

        // Counts the reports instead of looking for one, so a tile that is played twice by one
        // gesture fails too.
        Assert.Equal(result == "drop" ? 1 : 0, table.Reports.Count(static report => report == "drop 6|4"));
        // Nobody answers the drop here and the hand stays as dealt, so the tile has to return home
        // even in the cases that played it.
        table.Host.Run(1);
        Assert.True(Vector2.Distance(home, table.PlaceOf(table.Dice(6, 4))) < 1, "It did not come back.");
    }

    [Fact]
    public void A_played_tile_glides_from_the_finger_to_its_place()
    {
        using var table = new TileTable().Deal(InHand(6, 4), InHand(3, 1));
        // Taken before the drag, because the drop moves this object to another holder and 6|4 can
        // then no longer be found in the hand.
        var tile = table.Dice(6, 4).Content!;
        // Plays the part of the game: within the drop itself the tile leaves the hand and appears
        // on the board.
        table.Dropped = _ =>
        {
            table.Hand.SetPlayerHand(new("me", [InHand(3, 1)]));
            table.Board.SetBoardDices(OnBoard(Line((6, 4))));
        };
        var home = table.PlaceOf(table.Dice(6, 4));

        table.Host.Drag(home, home + s_toBoard);

        // Measured directly after the release, before the host runs on. A tile put straight at its
        // place on the board would already be far from the finger.
        Assert.True(Vector2.Distance(home + s_toBoard, tile.Transform.WorldRect.Center) < 40, "It jumped.");
        table.Host.Run(1);
        var onBoard = Assert.Single(table.Board.Object.GetInChildren<BoardDiceView>());
        // It has to be the very object that lay in the hand. A new tile at the right place would
        // look the same at the end but could not have glided there.
        Assert.Same(tile, onBoard.Content);
        Assert.Equal(DiceOrientation.Horizontal, tile.Orientation);
        Assert.True(Vector2.Distance(onBoard.Transform.WorldRect.Center, tile.Transform.WorldRect.Center) < 1);
        Assert.Equal(0, tile.Lift);
    }

    [Fact]
    public void What_happens_during_a_drag_does_not_take_the_tile_from_the_finger()
    {
        using var table = new TileTable().Deal(InHand(6, 4), InHand(3, 1), InHand(5, 5));
        var home = table.PlaceOf(table.Dice(3, 1));
        // Without a release the pointer stays down, so everything up to Release happens while 3|1
        // is held.
        table.Host.Press(home).Move(home + new Vector2(0, 100)).Move(home + s_toBoard);

        // Both steps move the layout under the held tile: the window changes its size, and the
        // hand loses 6|4, which shifts the places of the others.
        table.Host.Resize(1280, 800);
        table.Hand.SetPlayerHand(new("me", [InHand(3, 1), InHand(5, 5)]));
        table.Host.Run(1).Move(new(60, 100)).Run(1);

        Assert.True(Vector2.Distance(new(60, 100), table.PlaceOf(table.Dice(3, 1))) < 40, "It is not below the finger.");
        table.Host.Release(new(60, 100));
        Assert.Single(table.Reports, static report => report == "drop 3|1");
    }

    [Fact]
    public void A_drag_that_outlasts_the_turn_plays_nothing()
    {
        using var table = new TileTable().Deal(InHand(6, 4));
        var home = table.PlaceOf(table.Dice(6, 4));
        table.Host.Press(home).Move(home + s_toBoard / 2).Move(home + s_toBoard);

        // The same tile is dealt again as locked while the finger still holds it. The release that
        // follows would otherwise count as a play.
        table.Hand.SetPlayerHand(new("me", [InHand(6, 4, isLocked: true)]));
        table.Host.Release(home + s_toBoard).Run(1);

        Assert.DoesNotContain("drop 6|4", table.Reports);
        Assert.True(Vector2.Distance(home, table.PlaceOf(table.Dice(6, 4))) < 1);
    }

    [Fact]
    public void The_held_tile_finds_the_nearest_of_several_ends_and_a_single_one_from_anywhere()
    {
        using var table = new TileTable();
        var line = Line((6, 5), (5, 3), (3, 2));
        table.Board.SetBoardDices(OnBoard(line));
        table.Host.Run(1);
        // The first numbers 6, 5 and 3 differ in this line, so they can serve as keys: 6 finds 6|5
        // and 3 finds 3|2.
        var ends = table.Board.Object.GetInChildren<BoardDiceView>().ToDictionary(static view => view.BoardDice.Dice.SideA, static view => view.Transform.WorldPosition);

        // Four positions give three reports. The first is nearest to 6|5, the second lies on 3|2,
        // the third is 600 above it but keeps the same end and so reports nothing, and the last
        // has not passed the threshold, which gives "end none".
        table.Board.SetCursorPosition(ends[6] + new Vector3(0, 150, 0), true);
        table.Board.SetCursorPosition(ends[3], true);
        table.Board.SetCursorPosition(ends[3] + new Vector3(0, 600, 0), true);
        table.Board.SetCursorPosition(ends[3], false);
        Assert.Equal(["end 6|5", "end 3|2", "end none"], table.Reports);

        // With 6|5 as the one connectable tile, distance no longer matters: even 5000 below the
        // middle it is chosen.
        table.Board.SetBoardDices([.. line.Select(static dice => new BoardDiceViewModel(dice) { IsConnectable = dice.SideA == 6 })]);
        table.Board.SetCursorPosition(new(0, -5000, 0), true);
        Assert.Equal("end 6|5", table.Reports[^1]);
    }

    [Fact]
    public void A_drawn_tile_goes_from_the_boneyard_into_the_hand()
    {
        using var table = new TileTable().Deal(InHand(6, 4));
        table.Boneyard.SetBoneyard(new(true, [new(0, new Dice(1, 0)), new(1, new Dice(2, 0)), new(2, new Dice(3, 0)) { IsLocked = true }]));
        table.Boneyard.SetVisible(true);
        table.Host.Run(1);
        var slots = table.Boneyard.Object.GetInChildren<BoneyardDiceView>().ToList();
        var tile = slots[1].Content!;
        Assert.Equal(DiceSide.Background, tile.Side);

        // The tap on the locked slot 2 leaves no trace. The tap on slot 1 gives both a
        // confirmation and a draw.
        table.Host.Tap(slots[2]).Tap(slots[1]);
        Assert.Equal(["confirm 1", "draw 1"], table.Reports);
        // The answer to the draw: the boneyard closes with slot 1 empty, and then 2|0 is dealt to
        // the hand. The hand must take over the same tile object, now face up.
        table.Boneyard.SetBoneyard(new(false, [new(0, new Dice(1, 0)), new(1, Dice.None), new(2, new Dice(3, 0))]));
        table.Deal(InHand(6, 4), InHand(2, 0));

        Assert.Same(tile, table.Dice(2, 0).Content);
        Assert.Equal(DiceSide.Foreground, tile.Side);
        // The boneyard is closed and this slot empty, so the two earlier reports must remain the
        // whole list.
        table.Host.Tap(slots[1]);
        Assert.Equal(2, table.Reports.Count);
    }

    [Fact]
    public void After_a_round_every_tile_can_be_dealt_again()
    {
        using var table = new TileTable().Deal(InHand(6, 4), InHand(3, 1));
        table.Board.SetBoardDices(OnBoard(Line((6, 5), (5, 3))));
        // The search starts at the parent of the pool, the table's root, and so finds tiles
        // wherever they lie. Here they are four, two in the hand and two on the board.
        var tiles = table.Pool.Object.Parent!.GetInChildren<DiceView>().ToHashSet();

        table.Hand.Clear();
        table.Board.Clear();
        table.Pool.ReserveAll();
        Assert.All(tiles, static tile => Assert.False(tile.Object.IsActiveInHierarchy));
        // Four new tiles need just the four that were returned. An unchanged set shows that none
        // was lost and none made anew, and all must stand upright again, wherever they lay before.
        table.Deal(InHand(1, 1), InHand(2, 2), InHand(3, 3), InHand(4, 4));

        Assert.Equal(tiles, table.Pool.Object.Parent!.GetInChildren<DiceView>().ToHashSet());
        Assert.All(tiles, static tile => Assert.Equal((DiceOrientation.Vertical, true), (tile.Orientation, tile.Object.IsActiveInHierarchy)));
    }

    [Fact]
    public void Only_tiles_that_say_something_can_be_tapped_on_the_board()
    {
        using var table = new TileTable();
        var line = Line((6, 5), (5, 3));
        table.Board.SetBoardDices([new(line[0]) { SelectionState = BoardDiceSelectionState.Question, IsPinVisible = true }, new(line[1])]);
        table.Host.Run(1);

        var views = table.Board.Object.GetInChildren<BoardDiceView>().ToList();
        // Three taps, two reports: the plain 5|3 is silent, while 6|5 answers both on the tile and
        // on the body of its pin.
        table.Host.Tap(views[1]).Tap(views[0]).Tap(views[0].Object.GetInChildren<PinView>().Single().Body);

        Assert.Equal(["click 6|5", "click 6|5"], table.Reports);
    }
}
