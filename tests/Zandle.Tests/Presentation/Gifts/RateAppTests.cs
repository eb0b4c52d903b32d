/*
 * Checks the question whether the player likes to rate the app, which comes at home after many
 * games. Ask starts a run with the number of games set beforehand and waits for the dialog, and
 * the tests then answer it. The preferences show what the game remembers of the answer. Two tests
 * break the store or the dialog itself and expect the player to get home all the same.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Store;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

public sealed class RateAppTests : IDisposable
{
    private const int GamesPlayed = 1000;

    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-gifts-").FullName;
    private readonly PlayerClock _clock = new("2026-03-01 10:00");

    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Later_only_remembers_that_the_player_was_asked()
    {
        using var visit = Ask();

        visit.Tap(StringId.LaterButton).Until(MainMenuScene.Endpoint);

        // Not rated, but the count of games at the time of asking is kept.
        Assert.Equal((false, GamesPlayed), (visit.Game.Prefs.IsUserRatedApp, visit.Game.Prefs.GamesPlayedOnLastAppReview));
    }

    [Fact]
    public void Who_rates_is_led_on_to_the_store()
    {
        using var visit = Ask();

        visit.Tap(StringId.RateButton).Until(MessageBoxDialogScene.Endpoint);
        Assert.True(visit.Shows(StringId.StoreReviewMessage.ToText()));
        visit.Tap(StringId.OkButton).Until(MainMenuScene.Endpoint);

        Assert.True(visit.Game.Prefs.IsUserRatedApp);
    }

    [Fact]
    public void A_store_that_fails_does_not_trouble_the_player()
    {
        using var visit = Ask();
        StorePlatform.Reviews = new ClosedStore();

        // No message box comes in between here, unlike when the store answers.
        visit.Tap(StringId.RateButton).Until(MainMenuScene.Endpoint);

        // The wish to rate counts even though the store failed.
        Assert.True(visit.Game.Prefs.IsUserRatedApp);
        Assert.Empty(visit.Game.Faults);
    }

    [Fact]
    public void A_question_that_cannot_be_shown_does_not_stand_in_the_way()
    {
        // Starts the game without Visit, which would wait for a dialog that never opens.
        using var game = new RunningGame(folder: _folder, prepare: static game => game.Prefs.GamesPlayed = GamesPlayed);
        SceneLoader.Register(RateAppDialogScene.Endpoint, static _ => throw new InvalidOperationException("A broken dialog."));

        // Waits until the dialog has really failed. Escape then quits only if nothing is left over
        // home to catch it.
        game.UntilHome().Host.Until(() => game.Faults.Exists(static fault => fault.Contains("A broken dialog."))).Run(1).Press(Key.Escape);

        Assert.True(game.Host.HasQuit);
    }

    private Visit Ask() => new(_folder, RateAppDialogScene.Endpoint, isFirstRun: true, static game => game.Prefs.GamesPlayed = GamesPlayed);

    private sealed class ClosedStore : IReviewManager
    {
        /// <summary>
        /// Throws at once instead of returning a failed task, so the caller meets the error at the
        /// call itself.
        /// </summary>
        public Task<bool> RequestReviewFlow() => throw new IOException("The store is closed.");

        /// <summary>
        /// Must not be reached once the request has failed.
        /// </summary>
        public void LaunchReviewFlow() => throw new InvalidOperationException("Nobody may ask.");
    }
}
