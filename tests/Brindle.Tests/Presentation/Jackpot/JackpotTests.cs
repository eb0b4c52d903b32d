/*
 * Checks the jackpot screen in two ways. One test plays it in a running game against a started
 * server and compares the balance with the prize shown and the slot where the token lies. The
 * other two drive a JackpotPresenter directly: Open gives it a spied model and view, and the tests
 * count the calls that reach them. The spied model reads _play and _tickets at the moment it is
 * called, so a test changes its answers between clicks by assigning these fields.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Jackpot;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IJackpotContract;

namespace Kestrova.Common.Tests.Presentation.Jackpot;

public sealed class JackpotTests
{
    /// <summary>
    /// The index is the slot, from 0 to 6. The amounts mirror each other around the 1000 at index
    /// 3, which is why Open names s_prizes[3] as the jackpot and lets FindSlot answer 3.
    /// </summary>
    private static readonly List<MiniGamePrize> s_prizes = [.. new[] { 20, 50, 100, 1000, 100, 50, 20 }.Select(static amount =>
        new MiniGamePrize($"{amount}", CurrencyId.Chips, amount))];

    private readonly Spy<IJackpotGameModel> _model = Spy<IJackpotGameModel>.Create();
    private readonly Spy<IJackpotView> _view = Spy<IJackpotView>.Create();
    /// <summary>
    /// Called anew for each Play, so a test can swap it to make the next answer fail or succeed.
    /// Left alone it pays 1000 chips, the amount of slot 3.
    /// </summary>
    private Func<Task<MiniGamePlayResult>> _play = static () => Task.FromResult(new MiniGamePlayResult(OperationResult.Success, CurrencyId.Chips, 1000));
    /// <summary>
    /// Compared with the price of 2 when the presenter asks whether the balance is enough: 2
    /// passes, 1 does not.
    /// </summary>
    private long _tickets = 2;

    [Fact]
    public void A_double_tap_buys_one_drop_and_the_token_lands_on_what_is_paid()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle().UntilHome();
        // The balance comes from the server, so the snapshot below has to wait for it; taken
        // earlier, it would make the later differences wrong.
        game.UntilServed(static () => Owned(CurrencyId.Tickets) > 0);
        var (tickets, chips) = (Owned(CurrencyId.Tickets), Owned(CurrencyId.Chips));
        BrindleNavigator.Instance.OpenJackpot();
        game.UntilOpen(JackpotScene.Endpoint);
        var scene = game.Scene<JackpotScene>();
        var play = scene.Object.GetInChildren<PositiveButton>().Single();
        game.UntilServed(() => play.Object.IsActiveInHierarchy);
        game.Host.Run(0.5f);

        // The second tap follows at once, without waiting for the first drop to finish, and must
        // not cost another 2 tickets.
        game.Host.Tap(play).Tap(play);
        var result = scene.Object.GetInChildren<JackpotResultView>().Single();
        game.UntilServed(() => result.Object.IsActiveInHierarchy);

        // The drop is paid in tickets, so the growth in chips is the prize alone.
        var won = Owned(CurrencyId.Chips) - chips;
        Assert.Equal(tickets - 2, Owned(CurrencyId.Tickets));
        Assert.Contains(won.ToReadableNumber(), result.Object.GetInChildren<TextLabel>().Select(static label => label.Text));
        // Ties the picture to the payment: the resting X gives a slot, and that slot's amount must
        // equal what was paid. A win of 1000 passes at slot 3 alone, while a win of 100 passes at
        // slot 2 or 4.
        var token = scene.Object.GetInChildren<JackpotTokenView>().Single().Transform.AnchoredPosition;
        Assert.Equal(won, s_prizes[JackpotBoard.SlotAt(token.X)].Amount);

        // Looks at the tickets again once the button is back, so that a second tap that was merely
        // held back until then would also be noticed.
        game.UntilServed(() => play.Object.IsActiveInHierarchy);
        Assert.Equal(tickets - 2, Owned(CurrencyId.Tickets));

        // Leaves by the way it came: the balance opens the shop, one Escape returns to the jackpot
        // and the next one home.
        game.Host.Run(0.5f).Tap(scene.Object.GetInChildren<BalanceView>().First(static balance => balance.Object.IsActiveInHierarchy));
        game.UntilOpen(ShopDialogScene.Endpoint).Host.Run(0.5f).Press(Key.Escape);
        game.UntilOpen(JackpotScene.Endpoint).Host.Run(0.5f).Press(Key.Escape);
        game.UntilHome();
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_lost_answer_is_asked_for_again_and_only_then_the_token_falls_once()
    {
        using var game = new RunningBrindle().UntilHome();
        var presenter = Open(game);
        // Keeps the paying answer, to be put back once the failure has been seen.
        var succeed = _play;
        _play = static () => Task.FromException<MiniGamePlayResult>(new HttpException("down", 503, ""));

        // Reports a landing before anything was bought. It must not complete a game, which the
        // final count of SetCompletedState proves.
        presenter.OnTokenDrop(3);
        presenter.OnBtnPlayClick();
        game.Host.Run(0.1f);
        // The reply below has to carry this RequestCode so that the presenter can tell which
        // question was answered.
        var question = _view.Last<MessageBoxDialogViewModel>(nameof(IJackpotView.OpenMessageBox))!;
        Assert.Equal(0, _view.Count(nameof(IJackpotView.DropToken)));

        _play = succeed;
        presenter.OnMessageBoxDialogResult(new(DialogResultVariant.Positive, question.RequestCode));
        game.Host.Run(0.1f);
        // The slot is the 3 that FindSlot answers in Open.
        Assert.Equal(3, _view.Last<int>(nameof(IJackpotView.DropToken)));
        // The landing is reported twice. Together with the early report that makes three calls, of
        // which one may complete the game.
        presenter.OnTokenDrop(3);
        presenter.OnTokenDrop(3);
        game.Host.Run(0.1f);

        Assert.Equal(1, _view.Count(nameof(IJackpotView.SetCompletedState)));
        Assert.True(_view.Last<JackpotPrizeViewModel>(nameof(IJackpotView.SetResultState))!.IsJackpot);
    }

    [Fact]
    public void Who_lacks_tickets_is_led_to_the_shop_also_when_only_the_server_knows()
    {
        using var game = new RunningBrindle().UntilHome();
        var presenter = Open(game);

        // One ticket is below the price, so the shop opens without Play being called. No frames
        // are run here, hence both counts must be right as soon as the click returns.
        _tickets = 1;
        presenter.OnBtnPlayClick();
        Assert.Equal(0, _model.Count(nameof(IJackpotGameModel.Play)));
        Assert.Equal(1, _view.Count(nameof(IJackpotView.OpenShopDialog)));

        // Now the local balance suffices and the refusal comes as status 402. Two more clicks
        // bring the shop count from 1 to 3, and no message box asks for a retry as it does after a
        // 503.
        _tickets = 2;
        _play = static () => Task.FromException<MiniGamePlayResult>(new HttpException("short", 402, ""));
        presenter.OnBtnPlayClick();
        presenter.OnBtnPlayClick();
        game.Host.Run(0.1f);
        Assert.Equal(3, _view.Count(nameof(IJackpotView.OpenShopDialog)));
        Assert.Equal(0, _view.Count(nameof(IJackpotView.OpenMessageBox)));
    }

    /// <summary>
    /// Builds the presenter on the spies, with real balance and players models beside them. The
    /// answers must be in place before the view is attached and reported ready, since the presenter
    /// may ask for them from then on; the short run lets the start-up finish before the test
    /// clicks. Members without an answer here return null.
    /// </summary>
    private JackpotPresenter Open(RunningBrindle game)
    {
        _model.Answer = (method, arguments) => method.Name switch
        {
            nameof(IJackpotGameModel.Initialize) => Task.FromResult(true),
            nameof(IJackpotGameModel.IsEnoughBalanceToPlay) => _tickets >= 2,
            nameof(IJackpotGameModel.Prizes) => new BehaviorProperty<List<MiniGamePrize>>(s_prizes),
            nameof(IJackpotGameModel.JackpotPrize) => new BehaviorProperty<MiniGamePrize?>(s_prizes[3]),
            nameof(IJackpotGameModel.PlayPrice) => new BehaviorProperty<CurrencyAmount>(new(CurrencyId.Tickets, 2)),
            nameof(IJackpotGameModel.Play) => _play(),
            nameof(IJackpotGameModel.FindSlot) => 3,
            nameof(IJackpotGameModel.PickPrize) => new JackpotGameResult(s_prizes, (int)arguments[0]!, jackpotWinner: true),
            _ => null,
        };
        JackpotPresenter presenter = new(_model.Object, new BalanceModel(), new PlayersModel());
        presenter.AttachView(_view.Object);
        presenter.OnViewReady();
        game.Host.Run(0.1f);
        return presenter;
    }

    /// <summary>
    /// Reads the balance afresh on each call, so it can be compared before and after a drop.
    /// </summary>
    private static long Owned(CurrencyId currency) => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(currency);
}
