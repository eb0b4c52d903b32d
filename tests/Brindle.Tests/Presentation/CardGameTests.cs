/*
 * Plays the card game that follows an ad, once through the running game with a ServerProcess, then
 * through the presenter with a spied view and repository, and last through AdGameModel alone. The
 * tests without a real server share the repository spy set up in the constructor, which reads
 * _availableAt and _play only when it is called, so a test can change the outcome midway. Open
 * builds the presenter and takes it to the point where a card may be picked. The test framework
 * makes a new instance for each test case, so these fields start afresh.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Http;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IAdMiniGameContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>Three cards after an ad.</summary>
public sealed class CardGameTests
{
    /// <summary>
    /// The order is mixed, so the model can't take a prize's position for its rank. Sorted they are
    /// 10, 20, 30, 50, 80, 100, 150, 200, 300, 500, which the bounds in the last test rest on.
    /// </summary>
    private static readonly int[] s_amounts = [300, 10, 20, 500, 30, 50, 80, 100, 150, 200];

    private readonly Spy<IMiniGamesRepository> _server = Spy<IMiniGamesRepository>.Create();
    private readonly Spy<IAdMiniGameView> _view = Spy<IAdMiniGameView>.Create();
    /// <summary>
    /// Left alone it is the earliest date there is, so the game is open unless a test sets a later
    /// time.
    /// </summary>
    private DateTime _availableAt;
    /// <summary>
    /// A function and not a task, so that each play gets the answer set at that moment.
    /// </summary>
    private Func<Task<MiniGamePlayResult>> _play = static () => Task.FromResult(new MiniGamePlayResult(OperationResult.Success, CurrencyId.Chips, 80));

    /// <summary>
    /// The ticket stands among the chip prizes with an amount of 1. If it were ever dealt, the
    /// lowest amount in the last test would be 1 and not 10.
    /// </summary>
    public CardGameTests() => _server.Answer = (method, _) => method.Name switch
    {
        nameof(IMiniGamesRepository.GetMiniGame) => Task.FromResult<MiniGame?>(new(
            MiniGameId.AdGame, _availableAt, [], [new("ticket", CurrencyId.Tickets, 1), .. s_amounts.Select(static amount => new MiniGamePrize($"{amount}", CurrencyId.Chips, amount))])),
        nameof(IMiniGamesRepository.PlayMiniGame) => _play(),
        _ => null,
    };

    /// <summary>From the ad to the chips, with a real server, by a player who taps every card.</summary>
    [Fact]
    public void Hasty_taps_turn_one_card_and_it_shows_what_is_paid()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle().UntilHome();
        game.UntilServed(static () => Chips > 0);
        // Read only after the balance has come from the server, since the win is measured against
        // it; read too early, the whole balance would count as won.
        var chips = Chips;
        BrindleNavigator.Instance.OpenAdMiniGameDialog();
        game.UntilOpen(AdMiniGameDialogScene.Endpoint);
        var dialog = game.Scene<AdMiniGameDialogScene>();
        var cards = dialog.Object.GetInChildren<AdPrizeCardView>().ToList();

        game.UntilServed(() => game.Ads.Screen is not null);
        game.Host.Run(6).Tap(game.Ads.Screen!.CloseButton);
        game.UntilServed(() => cards[0].Object.IsActiveInHierarchy);
        game.Host.Run(0.5f);
        // The third card is tapped first and must be the one that counts. The other two taps
        // follow before the result is waited for.
        game.Host.Tap(cards[2]).Tap(cards[0]).Tap(cards[1]);
        // In the end all the cards lie face up, so only IsCardSelected tells the picked one from
        // the rest.
        game.UntilServed(() => cards.TrueForAll(static card => card.Side == CardSide.Head));
        game.Host.Run(1);

        var won = Chips - chips;
        Assert.True(won > 0);
        Assert.True(cards[2].IsCardSelected);
        Assert.Single(cards, static card => card.IsCardSelected);
        // Compares the card with the growth of the balance, so a card that shows one prize while
        // another is paid fails.
        Assert.Contains(won.ToReadableNumber(), cards[2].Object.GetInChildren<TextLabel>().Select(static label => label.Text));
        Assert.Empty(game.Faults);

        var watchAgain = dialog.Object.GetInChildren<PositiveButton>().Single();
        game.Host.Tap(watchAgain).Tap(watchAgain);
        game.UntilServed(() => game.Ads.Screen is not null);
        // The next round has begun, so no card may still show its prize from the last one.
        Assert.All(cards, static card => Assert.Equal(CardSide.Tails, card.Side));
    }

    [Fact]
    public void A_lost_answer_is_asked_for_again_under_the_same_name_and_shown_once()
    {
        using var game = new RunningBrindle().UntilHome();
        var presenter = Open(game);
        // Keeps the successful answer for the second attempt, before the failing one takes its
        // place.
        var succeed = _play;
        _play = static () => Task.FromException<MiniGamePlayResult>(new HttpException("down", 503, ""));

        presenter.OnCardClick(1);
        // This click comes while the first card's play is under way. It may neither start a play
        // of its own nor change the selection, which must be card 1 at the end.
        presenter.OnCardClick(2);
        game.Host.Run(0.1f);
        // Without an answer from the server nothing may be turned up yet, as the prize isn't
        // settled.
        Assert.Equal(0, _view.Count(nameof(IAdMiniGameView.SetResultState)));
        var question = _view.Last<MessageBoxDialogViewModel>(nameof(IAdMiniGameView.OpenMessageBox))!;

        _play = succeed;
        // The request code from the question tells the presenter which of its message boxes is
        // being answered.
        presenter.OnMessageBoxDialogResult(new(DialogResultVariant.Positive, question.RequestCode));
        game.Host.Run(0.1f);

        // The fifth argument is the name of the play. The two calls are the failed one and its
        // repetition, and the one distinct name lets them be known as the same play; a new name
        // could pay twice.
        var plays = _server.Calls.Where(static call => call.Name == nameof(IMiniGamesRepository.PlayMiniGame)).Select(static call => call.Arguments[4]).ToList();
        Assert.Equal(2, plays.Count);
        Assert.Single(plays.Distinct());
        var card = Assert.Single(_view.Last<List<AdGameCardViewModel>>(nameof(IAdMiniGameView.SetResultState))!, static card => card.IsSelected);
        Assert.Equal((1, 80), (card.Index, card.PrizeAmount));
    }

    [Fact]
    public void Nobody_watches_an_ad_when_all_cards_of_the_day_are_dealt()
    {
        using var game = new RunningBrindle().UntilHome();
        _availableAt = WallClock.UtcNow + TimeSpan.FromHours(5);
        // Leaves out the report of a watched ad, since the presenter must stop before it opens
        // one.
        var presenter = Open(game, watchesAd: false);

        Assert.Equal(0, _view.Count(nameof(IAdMiniGameView.OpenInterstitialAd)));
        var notice = _view.Last<MessageBoxDialogViewModel>(nameof(IAdMiniGameView.OpenMessageBox))!;
        // There is nothing to try again for hours, so the notice offers only the negative answer,
        // and that closes the view.
        Assert.Null(notice.BtnPositive);
        presenter.OnMessageBoxDialogResult(new(DialogResultVariant.Negative, notice.RequestCode));
        Assert.Equal(1, _view.Count(nameof(IAdMiniGameView.Close)));
    }

    /// <summary>A play that comes only a moment too early keeps its card.</summary>
    [Theory]
    [InlineData(300, false)]
    [InlineData(0, true)]
    public void Another_device_may_have_turned_the_last_card(int minutesToWait, bool mayTryAgain)
    {
        using var game = new RunningBrindle().UntilHome();
        var presenter = Open(game);
        _play = static () => Task.FromException<MiniGamePlayResult>(new HttpException("not now", 409, ""));
        // Set after Open, so the game was still available when the dialog came up and only the
        // play is refused. With 300 minutes to go there is no second try; with 0 the time has come
        // by the moment of the answer, and the positive button stays.
        _availableAt = WallClock.UtcNow + TimeSpan.FromMinutes(minutesToWait);

        presenter.OnCardClick(0);
        game.Host.Run(0.1f);

        Assert.Equal(mayTryAgain, _view.Last<MessageBoxDialogViewModel>(nameof(IAdMiniGameView.OpenMessageBox))!.BtnPositive is not null);
    }

    /// <summary>
    /// In the sorted amounts, 10 to 80 spans the lowest five, 50 to 500 the highest seven, 150 to
    /// 500 the highest four and 200 to 500 the highest three. So both earlier plays and a rewarded
    /// ad lift the lower bound.
    /// </summary>
    [Theory]
    [InlineData(AdType.Interstitial, 0, 10, 80)]
    [InlineData(AdType.Interstitial, 4, 50, 500)]
    [InlineData(AdType.Rewarded, 0, 150, 500)]
    [InlineData(AdType.Rewarded, 7, 200, 500)]
    public async Task The_picked_card_is_dealt_from_better_prizes_the_longer_one_plays(AdType ad, int plays, int worst, int best)
    {
        var amounts = new HashSet<int>();
        // The pick is random, so both ends of the range have to turn up by chance. If seven
        // amounts were equally likely, 200 rounds would miss a given one less than once in a
        // billion runs.
        for (var round = 0; round < 200; round++)
        {
            // The model keeps count of its plays, so a used one would carry them into the next
            // round and shift the range.
            var model = new AdGameModel(_server.Object);
            await model.Initialize();
            for (var play = 0; play < plays; play++)
            {
                model.PickCard(AdType.Interstitial, 0);
                await model.Play();
            }

            // This last pick is looked at but not played; the plays before it serve only to move
            // the model on.
            amounts.Add(model.PickCard(ad, 2).SelectedPrize.Amount);
        }

        Assert.Equal((worst, best), (amounts.Min(), amounts.Max()));
    }

    /// <summary>
    /// Asks for the balance at each access, so a condition that waits on it sees it change.
    /// </summary>
    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    /// <summary>
    /// Returns a presenter that has loaded its game and, unless told otherwise, has been told that
    /// the ad was watched. The view spy keeps its calls from here on, so tests can count them.
    /// </summary>
    private AdMiniGamePresenter Open(RunningBrindle game, bool watchesAd = true)
    {
        var ads = Spy<IAdsModel>.Create();
        ads.Answer = static (method, _) => method.Name switch
        {
            nameof(IAdsModel.WaitForAd) => Task.FromResult(true),
            nameof(IAdsModel.IsAdAvailable) => true,
            _ => null,
        };
        // View methods that return something get an empty enumerator, so whatever would play out
        // over several frames is over at once.
        _view.Answer = static (method, _) => method.ReturnType == typeof(void) ? null : Enumerable.Empty<object>().GetEnumerator();
        AdMiniGamePresenter presenter = new(new AdGameModel(_server.Object), ads.Object, new BalanceModel(), new PlayersModel());
        presenter.AttachView(_view.Object);
        presenter.OnViewReady();
        // Gives the loading begun by OnViewReady time to finish before the ad is reported.
        game.Host.Run(1);
        if (watchesAd)
            presenter.OnWatchInterAd(true);
        return presenter;
    }
}
