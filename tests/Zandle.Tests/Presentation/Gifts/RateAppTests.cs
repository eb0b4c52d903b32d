using Kestrova.Core.Localizations;
using Kestrova.Platform.Store;
using Kestrova.Zandle.Data.Repositories;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

public sealed class RateAppTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-gifts-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Later_only_remembers_that_the_player_was_asked()
    {
        using var question = Ask();

        question.Tap(StringId.LaterButton).Until("Game").Game.Host.Run(1);

        Assert.Equal("Game", question.Game.Top);
        Assert.Equal((false, 12), (question.Game.Prefs.IsUserRatedApp, question.Game.Prefs.GamesPlayedOnLastAppReview));
    }

    [Fact]
    public void Who_rates_is_led_on_to_the_store_and_not_asked_again()
    {
        using var question = Ask();

        question.Tap(StringId.RateButton).Until("MessageBoxDialog");
        Assert.True(question.Shows(StringId.StoreReviewMessage.ToText()));
        question.Tap(StringId.OkButton).Until("Game");

        Assert.True(question.Game.Prefs.IsUserRatedApp);
    }

    [Fact]
    public void A_store_that_fails_does_not_trouble_the_player()
    {
        using var question = Ask();
        StorePlatform.Reviews = new ClosedStore();

        question.Tap(StringId.RateButton).Until("Game").Game.Host.Run(1);

        Assert.Equal("Game", question.Game.Top);
        Assert.True(question.Game.Prefs.IsUserRatedApp);
        Assert.Empty(question.Game.Faults);
    }

    private GiftOnScreen Ask() => new(_folder, static (navigator, game) =>
    {
        new ZandlePlayerPrefsRepository().GamesPlayed = 12;
        return navigator.OpenRateApp(game);
    });

    private sealed class ClosedStore : IReviewManager
    {
        public Task<bool> RequestReviewFlow() => throw new IOException("The store is closed.");

        public void LaunchReviewFlow() => throw new InvalidOperationException("Nobody may ask.");
    }
}
