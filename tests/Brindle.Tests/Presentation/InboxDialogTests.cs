/*
 * Follows inbox messages from their arrival to the paid prize. Two tests tap through the real
 * dialog, one with messages put into InboxStorage and one with messages from a GameServer whose
 * clock the test moves on by a day. The others drive InboxDialogPresenter through InboxStandIn,
 * which lets a test hold back or fail single model calls and then look at which calls were made,
 * and when. Await and Wait keep the game running while the server works.
 */
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IInboxDialogContract;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>Messages from the server, one after the other.</summary>
public sealed class InboxDialogTests
{
    [Fact]
    public void Hasty_taps_skip_no_message_and_the_last_one_closes_the_dialog()
    {
        using var game = new RunningBrindle().UntilHome();
        // Only the second message has chips, so the text "500" tells which of the two is on the
        // screen.
        InboxStorage.SaveMessages([Message("one"), Message("two", chips: 500)]);
        BrindleNavigator.Instance.OpenInboxDialog();
        game.UntilOpen(InboxDialogScene.Endpoint).Host.Run(1);
        Assert.True(Shows("one"));
        Assert.False(Shows("500"));
        var button = game.Scene<InboxDialogScene>().Object.GetInChildren<PositiveButton>().Single();

        // The three taps must count as one. Counted singly, they would pass the second message
        // unseen and close the dialog.
        game.Host.Tap(button).Tap(button).Tap(button).Run(1);
        Assert.True(Shows("two"));
        Assert.True(Shows("500"));

        game.Host.Tap(button);
        game.UntilOpen(MainMenuScene.Endpoint);
        Assert.Empty(game.Faults);

        // Looks only at active labels, as a hidden one may still hold its text.
        bool Shows(string text) =>
            game.Scene<InboxDialogScene>().Object.GetInChildren<TextLabel>().Any(label => label.Object.IsActiveInHierarchy && label.Text == text);
    }

    /// <summary>With a real server, the player comes back a day after he has won.</summary>
    [Fact]
    public async Task Yesterdays_prize_waits_in_the_main_menu_and_goes_into_the_balance()
    {
        // Both sessions get this folder, so the second one finds the same player.
        var folder = Directory.CreateTempSubdirectory("brindle-inbox-");
        var clock = new MovableClock();
        await using var server = await GameServer.Start(new() { Folder = Path.Combine(folder.FullName, "server"), Patience = null, Clock = clock });
        // The game finds its server through this variable. It holds for the whole process, so the
        // finally block clears it even after a failure; otherwise later tests would look for a
        // server that is gone.
        Environment.SetEnvironmentVariable("BRINDLE_HOST", server.Address);
        try
        {
            using (var game = new RunningBrindle(folder.FullName).UntilHome())
            {
                Await(game, new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, 100));
                clock.Offset = TimeSpan.FromMinutes(1);
                Await(game, new GameStatisticsRepository().PostGameResult(new()
                {
                    PlayedGame = GameId.AllFives,
                    ResultState = GameState.Empty,
                    IsWin = true,
                    FinalGameScore = 1200,
                    TotalRouns = 1,
                    RoundsWon = 1,
                    OpponentFirebasePlayerId = "bot-player-01",
                }));
            }

            // The first session has ended, while the server runs on and finds itself a day later.
            clock.Offset = TimeSpan.FromDays(1);
            // Doesn't wait for the home menu as the first session does, since the inbox is
            // expected to open over it by itself.
            using (var game = new RunningBrindle(folder.FullName, prepare: static _ => new BrindleSessionDataRepository().IsRequestedAuth().Set(true)))
            {
                Wait(game, () => game.Top == InboxDialogScene.Endpoint);
                game.Host.Run(1);
                // Has to be summed before the first message is tapped away. Messages without
                // currencies count as 0.
                var prize = InboxStorage.Messages.Sum(static message => message.Currencies?.Where(static part => part.Id == CurrencyId.Chips).Sum(static part => part.Amount) ?? 0);
                var before = new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);
                Assert.True(prize > 0);

                // One tap for each message, however many have come. The pause after it keeps the
                // next tap from being dropped as a hasty one, and the dialog's own closing ends
                // the loop.
                while (game.Top == InboxDialogScene.Endpoint)
                    game.Host.Tap(game.Scene<InboxDialogScene>().Object.GetInChildren<PositiveButton>().Single()).Run(1);

                // The payment reaches the balance some time after the taps, so this waits for the
                // exact sum instead of checking once.
                Wait(game, () => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) == before + prize);
                Assert.Empty(game.Faults);
            }
        }
        finally
        {
            Environment.SetEnvironmentVariable("BRINDLE_HOST", null);
            folder.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_balance_is_asked_for_once_the_prize_is_paid(bool skipsAll)
    {
        using var game = new RunningBrindle().UntilHome();
        // Stays unfinished until the test completes it, which holds the moment between the click
        // and the payment open for a look.
        var reading = new TaskCompletionSource();
        var model = Inbox(Message("one", chips: 500), Message("two"));
        // Closing reads all messages at once and continuing reads one, so just the call this case
        // goes through is held back.
        model.Answers[skipsAll ? nameof(IInboxModel.ReadAllMessages) : nameof(IInboxModel.ReadMessage)] = reading.Task;
        var presenter = model.Open();

        if (skipsAll)
            presenter.OnBtnCloseClick();
        else
            presenter.OnBtnContinueClick();
        // A balance fetched now would still lack the prize, and nothing would fetch it again
        // afterwards.
        Assert.DoesNotContain(model.Calls, static call => call == nameof(IInboxModel.RefreshBalance));

        reading.SetResult();
        game.Host.Run(0.1f);
        Assert.Contains(model.Calls, static call => call == nameof(IInboxModel.RefreshBalance));
    }

    [Fact]
    public void Whoever_closes_the_inbox_before_its_messages_come_still_sees_what_they_paid()
    {
        using var game = new RunningBrindle().UntilHome();
        var model = Inbox(Message("one", chips: 500));
        // Never completes, so the messages are still on their way when the dialog is closed.
        model.Answers[nameof(IInboxModel.GetInboxMessages)] = new TaskCompletionSource<List<InboxMessage>>().Task;

        model.Open().OnBtnCloseClick();
        game.Host.Run(0.1f);

        Assert.Contains(model.Calls, static call => call == nameof(IInboxModel.RefreshBalance));
    }

    [Fact]
    public void An_inbox_that_is_empty_or_out_of_reach_closes()
    {
        using var game = new RunningBrindle().UntilHome();
        var failing = Inbox();
        failing.Answers[nameof(IInboxModel.GetInboxMessages)] = Task.FromException<List<InboxMessage>>(new IOException());

        foreach (var model in new[] { Inbox(), failing })
        {
            model.Open();
            game.Host.Run(0.1f);
            // Close must be the only call the view gets, so neither an empty inbox nor a failed
            // one may show anything first.
            Assert.Equal(nameof(IInboxDialogView.Close), model.View.Calls.Single().Name);
        }
    }

    /// <summary>
    /// A task that fails or is cancelled doesn't meet the condition, so its failure shows as a wait
    /// that isn't fulfilled.
    /// </summary>
    private static void Await(RunningBrindle game, Task task) => Wait(game, () => task.IsCompletedSuccessfully);

    /// <summary>The server answers by the real clock.</summary>
    private static void Wait(RunningBrindle game, Func<bool> condition) => game.Host.Until(() =>
    {
        // Gives the server 5 ms of real time per check. Without it the host could run through its
        // frames long before an answer arrives.
        Thread.Sleep(5);
        return condition();
    });

    /// <summary>
    /// Without chips the currencies are null and not an empty list, so both forms of message go
    /// through the code.
    /// </summary>
    private static InboxMessage Message(string title, int chips = 0) =>
        new(title, title, "", 0, InboxMessageVariant.Notification, null, null, chips > 0 ? [new(CurrencyId.Chips, chips)] : null, null, null, null);

    private static InboxStandIn Inbox(params InboxMessage[] messages) => new(messages);

    /// <summary>
    /// A presenter with a scripted model and a recording view. Answers may be replaced until the
    /// call in question is made.
    /// </summary>
    private sealed class InboxStandIn
    {
        private readonly Spy<IInboxModel> _model = Spy<IInboxModel>.Create();

        public InboxStandIn(InboxMessage[] messages)
        {
            Answers[nameof(IInboxModel.GetInboxMessages)] = Task.FromResult(messages.ToList());
            // Looks the answer up by method name at the time of the call. Methods without an entry
            // get a finished task, which carries no result, so a method that returns one needs its
            // own entry, as GetInboxMessages has.
            _model.Answer = (method, _) => Answers.GetValueOrDefault(method.Name, Task.CompletedTask);
            View.Answer = static (method, _) => method.ReturnType == typeof(void) ? null : Enumerable.Empty<object>().GetEnumerator();
        }

        public Dictionary<string, Task> Answers { get; } = [];

        public IEnumerable<string> Calls => _model.Calls.Select(static call => call.Name);

        public Spy<IInboxDialogView> View { get; } = Spy<IInboxDialogView>.Create();

        public InboxDialogPresenter Open()
        {
            var presenter = new InboxDialogPresenter(_model.Object);
            presenter.AttachView(View.Object);
            // The view is attached first because loading may finish at once and call it. Without
            // the empty message, an inbox with nothing in it has to close.
            presenter.LoadData(withEmptyMessage: false);
            return presenter;
        }
    }

    /// <summary>
    /// Runs on with the real time, shifted by Offset. The shift counts from the real time and not
    /// from the last one: a minute followed by a day makes a day, not a day and a minute.
    /// </summary>
    private sealed class MovableClock : TimeProvider
    {
        public TimeSpan Offset { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Offset;
    }
}
