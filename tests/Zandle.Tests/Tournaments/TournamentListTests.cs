/*
 * Checks the leaderboard list of the tournament screen with made-up players: when the player's own
 * row is pinned below the list, how it hands over to the real row, and how it travels to a new
 * place. The constructor opens the screen in a running game and then detaches the presenter, so
 * that the tests feed the view themselves through Show. They then run the host for a while and
 * read places and positions back from the row objects. Place and slot both count from 1, adapter
 * positions from 0.
 */
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Zandle.Tests.Tournaments;

public sealed class TournamentListTests : IDisposable
{
    /// <summary>
    /// With the tutorial marked as completed, the tournament opens without the dialog that explains
    /// the rules, which would otherwise lie in front of the list.
    /// </summary>
    private readonly RunningGame _game = new(prepare: static game => game.Prefs.TournamentTutorialCompleted = true);
    private readonly TournamentScene _screen;

    public TournamentListTests()
    {
        _game.UntilHome().UntilSignedIn();
        ZandleNavigator.Instance.OpenTournament();
        _screen = _game.UntilOpen(TournamentScene.Endpoint).Scene<TournamentScene>();
        // The presenter gets a second to finish its first loading and is then cut off, so that it
        // cannot replace the players a test shows.
        _game.Host.Run(1);
        _screen.Presenter.DetachView();
    }

    /// <summary>
    /// The screen holds a list for each of its tables. The first belongs to the total score, the
    /// table that Show fills.
    /// </summary>
    private TournamentLeaderboardListView List => _screen.Object.GetInChildren<TournamentLeaderboardListView>().First();

    /// <summary>Where the player's row is pinned, below the list.</summary>
    private TournamentUserView? PinnedRow => _screen.Object.GetInChildren<TournamentUserView>()
        .FirstOrDefault(row => row.Object.IsActiveInHierarchy && row.Object.GetInParents<TournamentLeaderboardListView>() is null);

    private bool IsPinned => PinnedRow is not null;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_own_row_is_pinned_while_the_list_does_not_show_it()
    {
        Show(place: 27, players: 100);
        Assert.True(IsPinned);
        List.ScrollTo(27);
        _game.Host.Run(0.5f);
        Assert.False(IsPinned);
        List.ScrollTo(99);
        _game.Host.Run(0.5f);
        Assert.True(IsPinned);

        // Place 0 belongs to no player, so there is no own row to pin. In the next case the list
        // has just three rows, and the own one is in view without scrolling.
        Show(place: 0, players: 100);
        Assert.False(IsPinned);
        Show(place: 2, players: 3);
        Assert.False(IsPinned);
    }

    [Theory]
    [InlineData(960)]
    [InlineData(1000)]
    public void The_real_row_takes_over_from_the_pinned_one_where_that_one_lies(int windowHeight)
    {
        _game.Host.Resize(540, windowHeight);
        Show(place: 27, players: 100);
        // The rectangle has to be read before scrolling, because PinnedRow becomes null as soon as
        // the real row takes over.
        var pinned = PinnedRow!.Transform.WorldRect;
        // Scrolls on by 8 units until the pinned row goes away, with two steps for the list to
        // follow. The tolerance of 16 below equals two such moves.
        for (var offset = 0f; IsPinned; offset += 8)
        {
            List.Content.AnchoredPosition = new(0, offset);
            _game.Host.Step().Step();
        }

        var row = List.Object.GetInChildren<TournamentUserView>().First(static row => row.Object.IsActiveInHierarchy && PlaceOf(row) == 27);
        Assert.Equal(pinned.Center.Y, row.Transform.WorldRect.Center.Y, tolerance: 16f);
    }

    [Theory]
    [InlineData(12, 5)]
    [InlineData(5, 12)]
    [InlineData(100, 1)]
    [InlineData(3, 3)]
    [InlineData(500, 40)]
    public void The_own_row_travels_from_its_old_place_while_the_others_make_room(int from, int to)
    {
        // The list already has its new order when the animation starts. The row therefore carries
        // its new place from the beginning and just lies in the slot of the old one.
        Show(to, players: 100);
        _screen.ShowPlayerPositionChangedAnimation(TournamentPage.TotalScore, from, to);
        Assert.False(IsPinned);
        _game.Host.Run(0.4f);
        Assert.Single(List.Object.GetInChildren<TournamentUserView>(), row => row.Object.IsActiveInHierarchy && PlaceOf(row) == to);
        // After 0.4 seconds the row still lies where it came from. An old place beyond the list is
        // held to the last slot: from 500 to 40 among 100 players starts in slot 100.
        Assert.Equal(Math.Min(from, 100), SlotOf(List.Object.GetInChildren<TournamentUserView>().First(row => row.Object.IsActiveInHierarchy && PlaceOf(row) == to)));

        _game.Host.Until(() => !List.IsMoveItemAnimationActive).Run(0.1f);
        AssertInOrder();
        // The move has to end with the own row in view. Place 5 is adapter position 4.
        Assert.Contains(List.ViewHolders, holder => holder.AdapterPosition == to - 1 && holder.IsActive);
    }

    [Fact]
    public void Whatever_cuts_the_way_short_leaves_all_in_order()
    {
        // Nobody is there yet: nothing moves, and the player who joins next is pinned all the same.
        Show(place: 0, players: 0);
        _screen.ShowPlayerPositionChangedAnimation(TournamentPage.TotalScore, 9, 5);
        Show(place: 27, players: 100);
        Assert.True(IsPinned);

        // A drag, a turn of the wheel, a new order and an emptied list each have to end a running
        // move.
        Action[] interruptions =
        [
            () => _game.Host.Drag(List.Transform.WorldRect.Center, List.Transform.WorldRect.Center + new Vector2(0, 200)),
            () => _game.Host.Wheel(List.Transform.WorldRect.Center, -1),
            () => Show(place: 30, players: 100),
            () => Show(place: 0, players: 0),
        ];
        foreach (var interrupt in interruptions)
        {
            // The cut comes at three different moments, because the rows lie differently at the
            // start of a move and further into it.
            foreach (var seconds in new[] { 0.05f, 0.7f, 1.5f })
            {
                Show(place: 27, players: 100);
                // An earlier pass may have left the list scrolled or empty, so every pass begins
                // with the same players and at the top.
                List.ScrollTo(0);
                _game.Host.Run(0.2f);
                _screen.ShowPlayerPositionChangedAnimation(TournamentPage.TotalScore, 35, 27);
                _game.Host.Run(seconds);
                interrupt();
                // This is checked before the host runs on. Otherwise a move that simply came to
                // its end within the next second would pass too.
                Assert.False(List.IsMoveItemAnimationActive);
                _game.Host.Run(1);
                AssertInOrder();
            }
        }

        Show(place: 27, players: 100);
        List.ScrollTo(0);
        _game.Host.Run(0.2f);
        Assert.True(IsPinned);
        Assert.Empty(_game.Faults);
    }

    /// <summary>
    /// The first label of a row shows the place. A text that is no number makes the parse throw and
    /// the test fail.
    /// </summary>
    private static int PlaceOf(TournamentUserView row) => int.Parse(row.Object.GetInChildren<TextLabel>().First().Text);

    /// <summary>
    /// Rows hang down from the top of the content, so y is zero or negative: 0 gives slot 1, and
    /// minus four row heights gives slot 5. Rounding absorbs small layout differences.
    /// </summary>
    private static int SlotOf(TournamentUserView row) => (int)MathF.Round(-row.Transform.AnchoredPosition.Y / UserRow.Height) + 1;

    /// <summary>
    /// Compares the place written on a row with the slot it lies in, for the active rows, and makes
    /// sure that no place appears twice. An emptied list passes, as there is nothing to compare.
    /// </summary>
    private void AssertInOrder()
    {
        var rows = List.Object.GetInChildren<TournamentUserView>().Where(static row => row.Object.IsActiveInHierarchy).ToList();
        Assert.All(rows, static row => Assert.Equal(PlaceOf(row), SlotOf(row)));
        Assert.Distinct(rows.Select(PlaceOf));
    }

    /// <summary>
    /// Fills the total score table with players whose id equals their place and whose score falls
    /// with it: place 27 has 973 points. A place outside 1 to players matches nobody, so the table
    /// gets no own user. The short run at the end lets the list lay out its rows before a test
    /// looks at them.
    /// </summary>
    private void Show(int place, int players)
    {
        List<TournamentUserViewModel> users =
            [.. Enumerable.Range(1, players).Select(static at => new TournamentUserViewModel(new($"{at}", $"Player {at}", "Avatars/fox", default), at, 1000 - at))];
        _screen.SetTotalScoreLeaderboardUsers($"{place}", users);
        _screen.SetTotalScoreLeaderboardMyUser(users.Find(user => user.Position == place));
        _game.Host.Run(0.1f);
    }
}
