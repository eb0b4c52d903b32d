/*
 * Checks what a player meets on starting the game: the variants on the home screen, the title and
 * advertisements, an invitation link and the report of a return. Each test runs its own game
 * without a server process, so starting a match first raises a message box that has to be
 * confirmed. StateOf reads the present state of the match for comparison with the chosen variant.
 */
using Kestrova.Common.Data.Ads;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Platform.Analytics;

namespace Kestrova.Common.Tests.Presentation;

public sealed class StartTests
{
    /// <summary>
    /// The first number is the button's position on the home screen, so a new order of the buttons
    /// changes these rows. The last is the score that wins: the third button opens Block, played to
    /// 150.
    /// </summary>
    [Theory]
    [InlineData(0, GameId.AllFives, 250)]
    [InlineData(1, GameId.Draw, 200)]
    [InlineData(2, GameId.Block, 150)]
    public void A_tap_on_a_variant_leads_to_its_table_also_offline(int button, GameId variant, int winScore)
    {
        using var game = new RunningBrindle();
        game.UntilHome();

        game.Host.Tap(game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().ElementAt(button));
        game.UntilOpen(MessageBoxDialogScene.Endpoint);
        game.Host.Tap(game.Scene<MessageBoxDialogScene>().BtnPositive);
        game.UntilOpen(GameScene.Endpoint);

        var state = StateOf(game);
        Assert.Equal((variant, winScore), (state.Game, state.MaxScore));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Nothing_speaks_of_the_puzzle()
    {
        using var game = new RunningBrindle();
        game.UntilHome();

        Assert.Equal("Brindle", StringId.GameTitle.ToText());
        // Title and text are joined, so the other name is found in either.
        Assert.All(game.Ads.Texts(), static text => Assert.DoesNotContain("Zandle", text.Title + text.Text));
        Assert.Equal("kestrova.brindle", ApplicationConfig.Runtime!.AndroidBundleId);
    }

    [Fact]
    public void No_ad_comes_between_two_rounds()
    {
        using var game = new RunningBrindle();
        // An available banner shows that advertisements are being loaded. The long run afterwards
        // gives the round-end placement ample time to appear if it were served.
        game.UntilHome().Host.Until(static () => AppodealAdsService.Instance!.IsAdAvailable(AdType.Banner, "Banner_Game"));
        game.Host.Run(200);

        // Another placement of the same type is available, so the refusal below concerns the round
        // end and not a failure to load.
        Assert.True(AppodealAdsService.Instance!.IsAdAvailable(AdType.Interstitial, "Inter_GetCoins"));
        Assert.False(AppodealAdsService.Instance.IsAdAvailable(AdType.Interstitial, "Inter_RoundEnd"));
    }

    [Fact]
    public void Whoever_starts_the_game_with_an_invitation_is_led_to_that_room_once()
    {
        // The link is opened during preparation, so it is already waiting when the game comes up.
        using var game = new RunningBrindle(prepare: static _ =>
            Kestrova.Brindle.BrindleGame.OpenLink(new("https://kestrova.example/brindle?link_type=link_type&lobby_room_id=K7QM4XPD")));
        game.UntilOpen(LobbyScene.Endpoint);

        game.Scene<LobbyScene>().Presenter.OnBtnExitLobbyClick();
        // Runs on for a while after leaving the lobby: a link that was not used up would lead back
        // into the room.
        game.UntilHome().Host.Run(2);

        Assert.Equal(MainMenuScene.Endpoint, game.Top);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_social_network_hears_of_every_return_to_the_game()
    {
        using var game = new RunningBrindle();
        game.UntilHome();
        // The start may have been reported already, so only the difference counts: one pause and
        // return adds exactly one.
        var openings = CountOpenings();

        game.Host.SetPaused(true).SetPaused(false);

        Assert.Equal(openings + 1, CountOpenings());

        int CountOpenings() => game.Analytics.Records(AnalyticsKind.Activation).Count(static opening => opening.Service == AnalyticsService.SocialNetwork);
    }

    private static GameState StateOf(RunningBrindle game)
    {
        // The subscription delivers the present state at once, so the variable is set before
        // Dispose ends it on the same line.
        GameState? state = null;
        new GameRepository().GetGameState().Subscribe(value => state = value).Dispose();
        return state!;
    }
}
