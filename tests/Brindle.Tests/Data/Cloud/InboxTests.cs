/*
 * Checks how inbox messages, their prizes and the stored copy in InboxStorage stay in step with
 * the server. Stored messages are shown without asking the server, they leave the store only after
 * a confirmed reading, and the sign-in of a new player empties it. The order of sign-in and
 * SaveMessages therefore decides what a test sees.
 */
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class InboxTests : IDisposable
{
    private readonly TravellingClock _clock = new();
    private readonly GameWithServer _game;
    private readonly InboxRepository _inbox = new();

    /// <summary>
    /// A field initialiser can't refer to another field such as _clock, so the game is made here.
    /// </summary>
    public InboxTests() => _game = new(_clock);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_prize_is_in_the_balance_that_is_asked_for_right_after_its_message()
    {
        BalanceRepository balance = new();
        _game.Await(balance.SpendPlayerBalance(CurrencyId.Chips, 100));
        _clock.Wait(TimeSpan.FromMinutes(1));
        _game.Await(new GameStatisticsRepository().PostGameResult(new()
        {
            PlayedGame = GameId.AllFives,
            ResultState = GameState.Empty,
            IsWin = true,
            FinalGameScore = 1200,
            TotalRouns = 1,
            RoundsWon = 1,
            OpponentFirebasePlayerId = "bot-player-01",
        }));
        // Taken after the game's own payment, so that only the prize can make the difference.
        var before = _game.Await(balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips);
        // The win of 1200 points brings a message with currencies once the next day has come.
        _clock.Wait(TimeSpan.FromDays(1));
        var message = _game.Await(_inbox.GetInboxMessages(LoadingMode.Remote)).First(static message => message.HasCurrencies);

        // Deliberately not awaited yet: the balance is asked for while the reading is still under
        // way and must contain the prize all the same.
        var reading = _inbox.ReadMessage(message.Id);
        var after = _game.Await(balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips);

        _game.Await(reading);
        Assert.Equal(before + message.Currencies!.Sum(static prize => prize.Amount), after);
    }

    [Fact]
    public void A_message_is_gone_only_after_the_server_knows_that_it_was_read()
    {
        // Signs the player in first. Done after SaveMessages, it would throw the three messages
        // away.
        _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));
        InboxStorage.SaveMessages([Message("a"), Message("b"), Message("c")]);
        Assert.Equal(3, _game.Await(_inbox.GetInboxMessages(LoadingMode.Remote)).Count);
        // The three messages came from the store, although the loading mode was Remote.
        Assert.DoesNotContain("/inbox-getMessages", _game.Road.Calls);

        _game.Road.Trouble = Trouble.Down;
        Assert.ThrowsAny<Exception>(() => _game.Await(_inbox.ReadMessage("a")));
        // The failed reading must leave the message in place, or it would vanish while the server
        // still holds it as unread.
        Assert.Equal(3, InboxStorage.Messages.Count);

        _game.Road.Trouble = Trouble.None;
        _game.Await(_inbox.ReadMessage("a"));
        Assert.Equal(["b", "c"], InboxStorage.Messages.Select(static message => message.Id));
        _game.Await(_inbox.ReadAllMessages());
        Assert.Empty(InboxStorage.Messages);
    }

    [Fact]
    public void Messages_of_a_former_player_are_not_shown_to_the_next()
    {
        // Saved before anybody has signed in, so these belong to no current player.
        InboxStorage.SaveMessages([Message("a")]);

        _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));

        Assert.Empty(_game.Await(_inbox.GetInboxMessages(LoadingMode.Remote)));
        // The call shows that the empty list is the server's answer and not just an empty store.
        Assert.Contains("/inbox-getMessages", _game.Road.Calls);
    }

    private static InboxMessage Message(string id) => new(id, "", "", 0, InboxMessageVariant.Notification, null, null, null, null, null, null);
}
