/*
 * Starts the whole game under good and bad conditions and checks where the player ends up, how
 * long it takes and what is kept. Start builds a RunningGame on one folder for each test, so a
 * second Start in the same test is the same player coming back with the stored data. The prepare
 * callback sets preferences, cloud and ads for that start. UntilOpen, UntilHome and UntilSignedIn
 * then step the host to the awaited point. A game has to be disposed before the next one starts,
 * because the application, clock and audio are reached through static members.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Audio;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public sealed class StartTests : IDisposable
{
    private const double LongestLauncher = 5;

    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-starts-").FullName;
    /// <summary>
    /// ReadTimeout is static and outlives the test, so its value is kept here and put back in
    /// Dispose.
    /// </summary>
    private readonly TimeSpan _readTimeout = FirebaseContext.ReadTimeout;

    public void Dispose()
    {
        FirebaseContext.ReadTimeout = _readTimeout;
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_player_agrees_once_and_learns_first()
    {
        using (var game = Start(static game => (game.Prefs.UserAgreementsAccepted, game.Prefs.TutorialCompleted) = (false, false)))
        {
            game.UntilOpen(UserAgreementsDialogScene.Endpoint);
            var welcome = game.Scene<UserAgreementsDialogScene>().Object;
            TapLinks(game, welcome.GetInChildren<TextLinkButton>().Single());
            // The grid of taps can hit the same link many times, so different addresses are
            // counted, not openings.
            Assert.Equal(2, game.Host.OpenedAddresses.Distinct().Count());
            // Following the links is not consent: the dialog stays, nothing is accepted, and
            // analytics has sent no event yet.
            Assert.Equal((UserAgreementsDialogScene.Endpoint, false), (game.Top, game.Prefs.UserAgreementsAccepted));
            Assert.Empty(game.Analytics.Events);

            game.Host.Tap(welcome.GetInChildren<PositiveButton>().Single());
            game.UntilOpen(TutorialScene.Endpoint);

            Assert.True(game.Prefs.UserAgreementsAccepted);
            Assert.True(AudioSystem.Instance.GetAudioPlayer()!.IsPlaying);
            Assert.Contains(game.Analytics.Events, static sent => sent.Name == "app_initialization_successful");
            Assert.Empty(game.Faults);
        }

        // No preferences are set this time. The stored agreement skips the first dialog, while the
        // unfinished tutorial comes again.
        using var again = Start();
        again.UntilOpen(TutorialScene.Endpoint);
    }

    [Theory]
    [InlineData("offline")]
    [InlineData("slow")]
    [InlineData("silent")]
    [InlineData("no ads")]
    public void Whoever_has_played_before_is_home_within_a_moment(string trouble)
    {
        using var game = Start(game =>
        {
            game.Cloud.IsOffline = trouble == "offline";
            // A delay of a day stands for a cloud that does not reply within the test; "slow"
            // replies after a tenth of a second.
            game.Cloud.Delay = trouble switch { "slow" => TimeSpan.FromSeconds(0.1), "silent" => TimeSpan.FromDays(1), _ => TimeSpan.Zero };
            game.Ads.NeverAnswers = trouble == "no ads";
        });

        game.UntilOpen(MainMenuScene.Endpoint);

        Assert.InRange(Clock.RealTime, 0, LongestLauncher);
        game.UntilHome().Host.Run(2);
        if (trouble != "offline")
            Assert.Empty(game.Faults);
    }

    [Fact]
    public void What_is_done_before_the_cloud_answers_is_there_ever_after()
    {
        // With answers a day away and reads allowed to wait a minute, the three changes below are
        // made before the cloud has said anything.
        FirebaseContext.ReadTimeout = TimeSpan.FromMinutes(1);
        using (var game = Start(static game => game.Cloud.Delay = TimeSpan.FromDays(1)))
        {
            var repositories = game.UntilHome().Application.GetRepositoriesFactory();
            repositories.CreateZandleGameRepository().SaveGameStatistics(new(700, 700, 9, 9, 120, 900, 40, 12, 5400, GameOver: true));
            var journey = repositories.CreateJourneyRepository();
            journey.SaveJourneyEvent(new(WallClock.UtcNow, WallClock.UtcNow.AddDays(4), started: true, completed: false, gameSave: null));
            Assert.Equal(OperationResult.Success, repositories.CreateWalletsRepository().EditBalance(ZandleCurrencyId.Lightbulbs, -2));
        }

        FirebaseContext.ReadTimeout = _readTimeout;
        // The second round shows that nothing is applied twice: there is still one game, and the
        // balance stays 3, the 5 of a new wallet less the 2 spent.
        for (var start = 0; start < 2; start++)
        {
            using var game = Start();
            var repositories = game.UntilHome().UntilSignedIn().Application.GetRepositoriesFactory();
            var user = repositories.CreateNimbalUsersRepository().GetMyUser(LoadingMode.Remote);
            var wallets = repositories.CreateWalletsRepository().GetWallets(LoadingMode.Remote);
            game.Host.Until(() => user.IsCompleted && wallets.IsCompleted);

            Assert.Equal((1, 700), (user.Result.GameStatistics.Classic.TotalGames, user.Result.GameStatistics.Classic.MaxScore));
            Assert.Equal(3, wallets.Result.Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance);
            Assert.True(repositories.CreateJourneyRepository().GetJourneyEvent()!.Started);
        }
    }

    [Fact]
    public void Whichever_call_to_the_cloud_fails_the_game_opens()
    {
        for (var call = 1; call <= 12; call++)
        {
            // Breaks one call per start, from the first to the twelfth; `afterwards` is false for
            // odd calls and true for even ones.
            using var game = new RunningGame(prepare: game => game.Cloud.FailAtCall(call, CloudErrorCode.Internal, afterwards: call % 2 == 0));
            game.UntilHome().UntilSignedIn();
            Assert.InRange(Clock.RealTime, 0, LongestLauncher);
        }
    }

    /// <summary>
    /// Three kinds of damage: well-formed JSON whose values cannot be parsed, a text cut off in the
    /// middle, and an empty file.
    /// </summary>
    [Theory]
    [InlineData("""{ "seasonal_content_settings": "{", "ad_placements_settings_json": "[1", "app_default_fullscreen_ad_interval": "soon" }""")]
    [InlineData("""{ "seasonal_content_settings": {"data":[{"holiday""")]
    [InlineData("")]
    public void Damaged_values_of_the_cloud_keep_nobody_from_playing(string values)
    {
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "cloud")).FullName, "remote_config.json"), values);
        // The second start meets whatever the first one stored of the damaged values.
        for (var start = 0; start < 2; start++)
        {
            using var game = Start();
            game.Play();
            Assert.InRange(Clock.RealTime, 0, LongestLauncher);
        }
    }

    [Fact]
    public void A_start_that_is_broken_off_at_any_moment_harms_no_later_one()
    {
        // Stops after 0, 7, 14 and so on up to 56 frames, nine starts in all; with 0 the game is
        // disposed before the test steps it once.
        for (var frames = 0; frames < 60; frames += 7)
        {
            var game = Start();
            using (game)
            {
                for (var frame = 0; frame < frames; frame++)
                {
                    // Gives work on other threads some real time between the frames, so the break
                    // falls at varied points.
                    Thread.Sleep(2);
                    game.Host.Step();
                }
            }

            // Read after the disposal, so faults raised while closing count too; for this, `game`
            // is declared outside the using.
            Assert.Empty(game.Faults);
        }

        using var last = Start();
        last.UntilHome().UntilSignedIn();
        Assert.Empty(last.Faults);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(5, false)]
    public void An_ad_at_the_start_is_waited_for_only_where_it_may_come(int firstSession, bool isShown)
    {
        // With 1 the placement is open in the player's first session; with 5 this first start is
        // too early for it, and the game goes home without an ad.
        var placement = $$"""{"AdPlacementsProperties":[{"Placement":"interstitial_app_start","IsActive":true,"IsWakeUpTimeEnabled":true,"IsBlockUntilSpecifiedSessionEnabled":true,"BlockUntilSpecifiedSession":{{firstSession}}}]}""";
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "cloud")).FullName, "remote_config.json"), $$"""{ "ad_placements_settings_json": {{placement}}, "seasonal_content_settings": "" }""");
        using var game = Start(static game => game.Ads.LoadingTime = 1.5f);

        if (isShown)
            game.UntilOpen(InterstitialAdScene.Endpoint);
        else
            game.UntilHome();

        Assert.Equal(isShown, game.Ads.Screen is not null);
        // Loading takes 1.5 seconds, so the elapsed time tells whether the start waited for the
        // ad.
        Assert.Equal(isShown, Clock.RealTime > 1.5);
    }

    [Fact]
    public void Nobody_goes_back_to_the_start()
    {
        using var game = Start();
        game.UntilHome();

        ZandleNavigator.Instance.GoBack();
        game.Host.Run(1);

        Assert.Equal(MainMenuScene.Endpoint, game.Top);
    }

    [Fact]
    public void Lightbulbs_of_an_older_version_move_into_the_wallet()
    {
        using var game = Start(static game => game.Prefs.LightbulbHintsCount = 25);
        // The old key disappears once the lightbulbs have been moved, so the wallet is read after
        // that.
        game.Play().Host.Until(() => !Preferences.HasKey("ks-zd-d-r-lightbulb-hints"));

        var wallets = game.Application.GetRepositoriesFactory().CreateWalletsRepository().GetWallets(LoadingMode.Local);
        game.Host.Until(() => wallets.IsCompleted);
        Assert.Equal(25, wallets.Result.Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance);
    }

    [Fact]
    public void A_game_is_saved_when_the_window_closes_and_goes_on_at_the_next_start()
    {
        List<int> Numbers(RunningGame game) => game.Application.GetRepositoriesFactory().CreateZandleGameRepository().GetGameSave()!
            .GameBoardNumbers.ConvertAll(static number => number.Number);

        List<int> before;
        using (var game = Start(static game => game.Cloud.IsOffline = true))
        {
            // Losing the focus makes the game save itself; the short run gives the save time to
            // finish.
            game.Play().Host.Run(3).SetFocus(false).Run(0.1f);
            before = Numbers(game);
        }

        using (var game = Start())
        {
            game.Play().Host.Run(3).SetFocus(false).Run(0.1f);
            Assert.Equal(before, Numbers(game));
            Assert.Contains(game.Analytics.Events, static sent => sent.Name == "game_resume");
        }
    }

    [Fact]
    public void Shared_screens_and_the_games_own_see_one_application()
    {
        // Holds only if earlier games have given the static instance back on disposal.
        Assert.Null(IZandleApplication.Impl.Instance);
        using var game = Start();
        var shared = ICommonApplication.Impl.Instance!;

        Assert.Same(game.Application.GetRepositoriesFactory(), shared.GetRepositoriesFactory());
        Assert.Same(game.Application.GetInteractorsFactory(), shared.GetInteractorsFactory());
        Assert.Same(game.Application.GetFunctionsFactory(), shared.GetFunctionsFactory());
        Assert.IsAssignableFrom<IZandleConfigRepository>(shared.GetRepositoriesFactory().CreateConfigRepository());
        Assert.Same(game.Application.GetRepositoriesFactory().CreateJourneyRepository(), game.Application.GetRepositoriesFactory().CreateJourneyRepository());
        Assert.Throws<InvalidOperationException>(KSApplication.Initialize<ZandleApplication>);
    }

    /// <summary>Taps all over the text, as somebody does who looks for its links.</summary>
    private static void TapLinks(RunningGame game, TextLinkButton text)
    {
        var area = text.Transform.WorldRect;
        // Rows and columns lie 20 apart, starting 10 inside the edge: a text 100 high gets rows at
        // 10, 30, 50, 70 and 90. A link narrower or lower than 20 could be missed.
        for (var y = area.YMin + 10; y < area.YMax; y += 20)
        {
            for (var x = area.XMin + 10; x < area.XMax; x += 20)
                game.Host.Tap(new System.Numerics.Vector2(x, y));
        }
    }

    /// <summary>The same player each time.</summary>
    private RunningGame Start(Action<RunningGame>? prepare = null) => new(folder: _folder, prepare: prepare);
}
