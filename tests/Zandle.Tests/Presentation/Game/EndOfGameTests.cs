/*
 * Covers the ways a game ends or is left: no moves, a revive, a cleared board, a reached target, a
 * pause or a lost focus. The tests start from a tiny board that is one pair away from its end or
 * already lost, then wait for the screen or dialog that should follow. They also check the headers
 * of the three kinds of game and what is stored when the window goes away.
 */
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Presentation.Game;

public class EndOfGameTests
{
    /// <summary>
    /// No two of 6, 7, 5 and 2 are equal or add up to ten, so without added numbers the game is
    /// lost as soon as it opens.
    /// </summary>
    private const string Lost = "6 7 . 5 . . 2 . .";

    [Fact]
    public void A_lost_game_leads_to_its_result()
    {
        using var game = GameOnScreen.With("4 6 . 5 . . 2 . .", addNumbers: 0);
        // Clearing 4 and 6 leaves only 5 and 2, which do not match, and there are no added numbers
        // to help.
        game.Tap(0, 0).Tap(0, 1);

        game.Host.Until(() => game.Shows(StringId.GameOutOfMovesTitle.ToText()));
        // The message stays up for a while: 0.9 seconds later the game must still be the screen on
        // top.
        game.Settle(0.9f);
        Assert.Equal("Game", game.Running.Top);
        game.UntilShown("GameResult");
    }

    [Fact]
    public void A_watched_ad_revives_the_game()
    {
        using var game = GameOnScreen.With(Lost, addNumbers: 0, prepare: static game => game.Prefs.GamesUntilReviveAvailable = 0);
        game.Running.UntilOpen("ReviveGameDialog");

        game.TapText(StringId.WatchButton).WatchAd();

        Assert.Equal("Game", game.Running.Top);
        // Reviving appends the live digits 6, 7, 5 and 2 after the last cell. The first row
        // already has nine cells, so they begin a second one.
        Assert.Equal("67.5..2.. 6752", game.Draw());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_revive_the_game_is_over(bool says)
    {
        using var game = GameOnScreen.With(Lost, addNumbers: 0, prepare: static game => game.Prefs.GamesUntilReviveAvailable = 0);
        game.Running.UntilOpen("ReviveGameDialog");

        // Saying no and giving no answer for 12 seconds must both lead to the result.
        if (says)
            game.TapText(StringId.NoButton);
        else
            game.Settle(12);

        game.UntilShown("GameResult");
    }

    [Fact]
    public void A_cleared_board_leads_to_the_next_stage()
    {
        using var game = GameOnScreen.With("4 6", addNumbers: 2, score: 10);

        game.Tap(0, 0).Tap(0, 1).Settle(8);

        Assert.True(game.Shows("2"));
        // The old board had two digits, so a drawing longer than 30 characters can only be a new
        // one.
        Assert.True(game.Draw().Length > 30);
        Assert.Empty(game.Running.Faults);
    }

    [Fact]
    public void Taps_on_a_cleared_board_are_not_meant_for_the_next_one()
    {
        using var game = GameOnScreen.With("4 6", addNumbers: 2);
        // The cells are kept as objects, because looking them up by row and column later could
        // find those of the next board.
        var (four, six) = (game.Cell(0, 0), game.Cell(0, 1));
        game.Tap(four).Tap(six);

        for (var taps = 0; taps < 4; taps++)
            game.Tap(four).Tap(six).Tap(Hint.AddNumbers);
        game.Settle(8);

        // Spaces and dots are stripped so that only live digits count. A tap on the plus that got
        // through would add digits, and a played pair would remove two.
        Assert.Equal(35, game.Draw().Replace(" ", "", StringComparison.Ordinal).Replace(".", "", StringComparison.Ordinal).Length);
        Assert.DoesNotContain(Enumerable.Range(0, 9), column => game.IsSelected(0, column));
    }

    [Fact]
    public void Each_kind_of_game_has_its_own_header()
    {
        // The block closes the first game before the second one starts.
        using (var classic = GameOnScreen.With("1 2 3"))
        {
            var title = classic.Scene.Object.GetInChildren<TextLabel>().First(static label => label.Text == StringId.GameTitle.ToText());
            Assert.Equal(0, title.Transform.WorldRect.Center.X, 0.5f);
        }

        using var game = GameOnScreen.Play(new(null, new(new DateTime(2026, 12, 24), 5000), null));
        Assert.True(game.Shows(StringId.GameDailyChallengeTitle.ToText()) && game.Shows("5,000"));

        var target = new JourneyGameTargetFunction().Execute(1);
        game.Open(new(null, DailyChallengeGameProperties.None, new(1, 0, false, false, target, target.Clone(), null, null)));

        Assert.True(game.Shows(StringId.JourneyTitle.ToText()) && game.Shows("5"));
        Assert.False(game.Button(Hint.Undo).Object.IsActiveInHierarchy);
    }

    [Fact]
    public void A_challenge_and_a_journey_level_end_when_their_target_is_reached()
    {
        // The score starts one point below the target of 5, so a single pair reaches it. The
        // digits 1, 2 and 3 remain, so the end does not come from a cleared board.
        var save = TestGame.Save(Boards.Cells("4 6 1 2 3"), score: 4);
        using var game = GameOnScreen.Play(new(save, new(new DateTime(2026, 12, 24), 5), null));
        game.Tap(0, 0).Tap(0, 1).UntilShown("DailyChallengeGameResult");

        JourneyGameTarget target = new(JourneyGameType.Score, 5, [], [], []);
        game.Open(new(save, DailyChallengeGameProperties.None, new(2, 0, false, false, target, target.Clone(), save, null)));
        game.Tap(0, 0).Tap(0, 1).UntilShown("JourneyGameResult");
    }

    [Fact]
    public void A_window_closed_without_losing_the_focus_first_saves_the_game_too()
    {
        using var game = GameOnScreen.With("1 2 3 4 5 6 7 8 4");
        game.Running.UntilSignedIn();

        // Only the pause is sent, with no loss of focus before it, so the pause alone has to write
        // the save.
        game.Host.SetPaused(true);

        var saved = game.Running.Application.GetRepositoriesFactory().CreateZandleGameRepository().GetGameSave()!;
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 4], saved.GameBoardNumbers.Select(static number => number.Number));
    }

    [Fact]
    public void Time_played_is_kept_and_its_marks_are_reported_once()
    {
        // Starts at 1795 seconds, so the eight seconds of play cross the 30 minute mark at 1800.
        using var game = GameOnScreen.With("1 2 3 4 5 6 7 8 4", prepare: static game => game.Prefs.InGameTime = 1795);
        game.Settle(8);

        // Losing the focus must store the time played and stop the clock.
        game.Host.SetFocus(false);

        Assert.InRange(game.Running.Prefs.InGameTime, 1802, 1812);
        Assert.Equal(0, Clock.TimeScale);
        Assert.Single(game.Running.Analytics.Events, static item => item.Name == "In_Game_Time_30mins" && item.Service == Platform.Analytics.AnalyticsService.Cloud);
    }
}
