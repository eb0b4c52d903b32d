/*
 * Starts a daily challenge in sandbox mode, taps one of the testers' buttons by its text and waits
 * for the result scene. The percentage there tells whether the challenge was completed.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Game;

/// <summary>The short cuts on the board that only testers see.</summary>
public class TestersButtonsTests
{
    [Theory]
    [InlineData("End", false)]
    [InlineData("Win", true)]
    [InlineData("Auto", true)]
    [InlineData("+10K", true)]
    public void Each_leads_a_challenge_to_its_end(string text, bool isCompleted)
    {
        using var game = GameOnScreen.Play(new(null, new(new DateTime(2026, 12, 24), 50), null), static game => game.Prefs.BestScore = 1000);
        // The mode is switched in the running game, so the board needs time to settle before the
        // button is looked for.
        game.Running.Application.GetInteractorsFactory().CreateSettingsModel().ToggleSandboxMode();
        game.Settle();

        game.Tap(game.Scene.Object.GetInChildren<TextLabel>().First(label => label.Object.IsActiveInHierarchy && label.Text == text));

        game.UntilShown("DailyChallengeGameResult");
        var percentage = game.Running.Scene<DailyChallengeGameResultScene>().Object
            .GetInChildren<TextLabel>().First(static label => label.Text.EndsWith('%')).Text;
        // Works both ways: "End" must show something other than 100%, the other buttons exactly
        // that.
        Assert.Equal(isCompleted, percentage.EndsWith("100%", StringComparison.Ordinal));
        Assert.Empty(game.Running.Faults);
    }
}
