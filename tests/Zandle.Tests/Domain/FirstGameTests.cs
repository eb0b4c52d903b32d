/*
 * Checks that a game follows its player when the sign-in comes after the game was opened. Both
 * tests decide through TestPlayer when WalletsReady completes, call SignIn, and then read what the
 * game has published in Events.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class FirstGameTests
{
    [Fact]
    public void A_game_opened_before_it_is_known_who_plays_gets_the_players_own_afterwards()
    {
        var player = new TestPlayer { WalletsReady = Task.FromException(new InvalidOperationException("Nobody is signed in.")) };
        using var game = TestGame.New(player);
        // The failed wallet task must not surface from opening the game; it only leaves the hint
        // balance unpublished.
        Assert.Empty(game.Events.OfType<LightbulbHintsLoadedEvent>());

        player.WalletsReady = Task.CompletedTask;
        player.Lightbulbs = 42;
        player.RecordedBestScore = 2000;
        player.Tournament = new("monthly", IsActive: true, ActiveSeason: null);
        player.SignIn();

        Assert.Equal(42, game.Events.OfType<LightbulbHintsLoadedEvent>().Last().LightbulbHintAccountant.Balance);
        Assert.Equal(new(2000, BestScoreWasSet: false, HasBestScore: true), game.Events.OfType<GameBestScoreLoadedEvent>().Last());
        game.Model.StartGame();
        game.Model.RequestSaveGame();
        Assert.NotEmpty(player.TournamentReports);
    }

    [Fact]
    public void An_answer_for_the_player_before_comes_too_late()
    {
        var slow = new TaskCompletionSource();
        var player = new TestPlayer { WalletsReady = slow.Task, Lightbulbs = 7 };
        using var game = TestGame.New(player);
        player.WalletsReady = Task.CompletedTask;
        player.SignIn();
        var answers = game.Events.OfType<LightbulbHintsLoadedEvent>().Count();

        // The changed balance belongs to the newer player, so an extra event once slow completes
        // would mean the abandoned wait still counts.
        player.Lightbulbs = 1000;
        slow.SetResult();
        Assert.Equal(answers, game.Events.OfType<LightbulbHintsLoadedEvent>().Count());
    }
}
