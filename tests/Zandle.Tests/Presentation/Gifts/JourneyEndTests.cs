/*
 * Follows the medal of a finished journey through four runs over the same data. The first run
 * stores a journey that is already over, the next two close the news of it in different ways, and
 * the last expects no news at all. Each run relies on what the one before left in the folder.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Tests.Presentation.Results;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

public sealed class JourneyEndTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-gifts-").FullName;
    private readonly PlayerClock _clock = new("2026-03-20 10:00");

    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_medal_is_taken_by_the_button_that_confirms_its_news_and_by_no_other_closing()
    {
        using (var visit = Open(MainMenuScene.Endpoint))
        {
            // The event ended on 11 March and the clock stands at 20 March, so the next start has
            // its end to announce.
            Journey(visit).SaveJourneyEvent(new JourneyInfo(
                new(2026, 3, 1), new(2026, 3, 11), started: true, completed: false, Endings.JourneyLevel(15) with { LevelProgress = 100, GameOver = true }));
        }

        using (var visit = Open(IllustrationsDialogScene.Endpoint))
        {
            // The round button closes the dialog without confirming, which must leave the medal
            // untaken and bring the news back next time.
            visit.Game.Host.Tap(visit.Game.Scene<IllustrationsDialogScene>().Object.GetInChildren<RoundButton>().Single());
            visit.Until(MainMenuScene.Endpoint);
            Assert.False(HasMedal(visit));
        }

        using (var visit = Open(IllustrationsDialogScene.Endpoint))
        {
            visit.Tap(StringId.OkButton).Game.Host.Run(1);
            Assert.True(HasMedal(visit));
        }

        // Opening is the check: Visit fails unless home is on top, so the confirmed news must not
        // return.
        using var last = Open(MainMenuScene.Endpoint);
    }

    private static IJourneyRepository Journey(Visit visit) => visit.Game.Application.GetRepositoriesFactory().CreateJourneyRepository();

    private static bool HasMedal(Visit visit) => visit.Wait(Journey(visit).GetJourneyReward(LoadingMode.Local, "en")) is not null;

    private Visit Open(string first) => new(_folder, first, isFirstRun: true);
}
