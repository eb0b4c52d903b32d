/*
 * Tests the wheel that raises the score multiplier, from the home page up to the online table. The
 * constructor brings a game with a real server to the menu and waits for its chips; the tests then
 * open the wheel, spin it, wait until it rests, and compare chips and multiplier. The first spin
 * costs nothing and a further one costs 100 chips or an ad. Results vary, so the tests branch or
 * repeat where they need a multiplier below 3.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Roulette;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The way from the home page over the wheel to an online table, with a real server behind it.</summary>
public sealed class ScoreWheelSceneTests : IDisposable
{
    /// <summary>
    /// Fields are initialized in the order they are written, so the server's settings are in place
    /// before the game starts.
    /// </summary>
    private readonly ServerProcess _server = new();
    private readonly RunningBrindle _game = new();
    private readonly BrindleSessionDataRepository _session = new();

    public ScoreWheelSceneTests()
    {
        _game.UntilHome();
        // The balance is not there at once; the tests calculate with it, so they may not begin
        // before it is.
        _game.Host.Until(static () => Chips > 0);
        new BrindlePlayerPrefsRepository().GamesStarted = 2;
        _session.IsRequestedAuth().Set(true); // or the second visit to the menu would begin with a question
    }

    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    private GameScoreMultiplierScene Scene => _game.Scene<GameScoreMultiplierScene>();

    private RouletteView Wheel => Find<RouletteView>();

    /// <summary>
    /// Read from the session and not from the wheel, so it can still be compared after the wheel is
    /// closed.
    /// </summary>
    private float Multiplier => _session.WinnerGameScoreMultiplier().Get();

    public void Dispose()
    {
        // The connection is closed first, then the game, and the server last, because its disposal
        // also deletes the folder with its data.
        new GameRepository().Disconnect();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void What_is_won_is_paid_once_and_taken_to_the_table()
    {
        var chips = Chips;
        OpenWheel();
        // Both ways to start a spin are tapped at once; together they must count as one. This
        // first spin leaves the chips as they were.
        _game.Host.Tap(Find<PositiveButton>()).Tap(Find<RouletteCenterView>());
        UntilRest();
        var first = Multiplier;
        Assert.True(first > 1);
        Assert.Equal(chips, Chips);

        // From 3 on there is nothing more to win and no second spin to test. Below that, the two
        // taps must cost 100 chips once, and the multiplier may not fall.
        if (first < 3)
        {
            _game.Host.Tap(Find<PositiveButton>()).Tap(Find<RouletteCenterView>());
            UntilRest();
            Assert.Equal(chips - 100, Chips);
            Assert.True(Multiplier >= first);
        }

        _game.Host.Press(Key.Escape);
        _game.UntilOpen(MatchmakingScene.Endpoint);
        _game.Host.Run(12);
        _game.UntilOpen(GameScene.Endpoint).Host.Run(1);

        var shown = _game.Scene<GameScene>().Object.GetInChildren<GameScoreMultiplierLabelView>().SelectMany(static label => label.Object.GetInChildren<TextLabel>());
        // The invariant format writes a decimal point whatever the machine's culture: a multiplier
        // of 1.5 is looked for as "x1.5".
        Assert.Contains(FormattableString.Invariant($"x{Multiplier}"), shown.Select(static text => text.Text));
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_spin_that_is_not_paid_stops_and_says_so()
    {
        // The free spin has to be used up while the server still runs, so that the next one needs
        // a payment.
        SpinUntilThereIsMoreToWin();
        var won = Multiplier;
        LocalServer.Program = "";
        ServerProcess.Kill();

        _game.Host.Tap(Find<PositiveButton>());
        _game.UntilOpen(MessageBoxDialogScene.Endpoint).Host.Press(Key.Escape);
        _game.UntilOpen(GameScoreMultiplierScene.Endpoint);
        UntilRest();

        // The failed payment must leave the earlier win as it was and the button ready for another
        // try.
        Assert.Equal(won, Multiplier);
        Assert.True(Find<PositiveButton>().IsInteractable);
    }

    [Fact]
    public void Whoever_has_no_chips_to_spare_spins_for_an_ad_watched_to_its_end()
    {
        // Spends all but 150 chips: of 1000 it would take 850. One more spin at 100 could still be
        // covered, yet the wheel must ask for an ad.
        var payment = new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, Chips - 150);
        _game.Host.Until(() => payment.IsCompleted);
        SpinUntilThereIsMoreToWin();

        _game.Ads.FailsToShow = true;
        // An ad that cannot be shown earns nothing, so the wheel must still stand after two
        // seconds.
        _game.Host.Tap(Find<PositiveButton>()).Run(2);
        Assert.False(Wheel.IsSpinning);
        _game.Ads.FailsToShow = false;

        _game.Host.Tap(Find<PositiveButton>()).Until(() => _game.Ads.Screen is not null);
        // The ad runs for six seconds before it is closed; only then does the wheel turn. The
        // chips must still be 150 at the end.
        _game.Host.Run(6).Tap(_game.Ads.Screen!.CloseButton).Run(1);
        Assert.True(Wheel.IsSpinning);
        UntilRest();

        Assert.Equal(150, Chips);
        Assert.Empty(_game.Faults);
    }

    /// <summary>
    /// Returns with the wheel open, at rest and showing less than 3. A result of 3 or more leaves
    /// no further spin, so it goes home and begins again.
    /// </summary>
    private void SpinUntilThereIsMoreToWin()
    {
        while (true)
        {
            OpenWheel();
            _game.Host.Tap(Find<RouletteCenterView>());
            UntilRest();
            if (Multiplier < 3)
                return;

            BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false);
            _game.UntilHome();
        }
    }

    private void OpenWheel()
    {
        _game.Host.Run(1).Tap(_game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().First());
        _game.UntilOpen(GameScoreMultiplierScene.Endpoint).Host.Run(1);
    }

    private void UntilRest()
    {
        // The short run lets the spin begin; otherwise the wheel could still be standing and the
        // wait would end at once.
        _game.Host.Run(0.2f).Until(() => !Wheel.IsSpinning);
        _game.Host.Run(1.5f);
    }

    /// <summary>
    /// Takes the first enabled view of its type in the wheel's scene and throws if there is none,
    /// so the wheel has to be open.
    /// </summary>
    private T Find<T>() where T : Component => Scene.Object.GetInChildren<T>().First(static view => view.IsActiveAndEnabled);
}
