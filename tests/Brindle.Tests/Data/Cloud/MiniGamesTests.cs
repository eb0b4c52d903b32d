/*
 * Plays the jackpot and the free chips through the models that the screens use, against a server
 * of its own for each test. The models must have loaded their games from the server before they
 * can play. Amounts are compared through the stored balance, which a remote read has to refresh
 * first.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class MiniGamesTests : IDisposable
{
    private readonly GameWithServer _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_jackpot_is_paid_once_though_an_answer_got_lost_and_a_slot_shows_the_prize()
    {
        JackpotGameModel jackpot = new();
        _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));
        // Nothing is stored yet, so only the remote start can succeed.
        Assert.False(_game.Await(jackpot.Initialize(LoadingMode.Local)));
        Assert.True(_game.Await(jackpot.Initialize(LoadingMode.Remote)));
        var (tickets, chips) = (Owned(CurrencyId.Tickets), Owned(CurrencyId.Chips));

        _game.Road.Trouble = Trouble.LostAnswer;
        // The server has played and paid, but the client never learns of it and throws.
        Assert.ThrowsAny<Exception>(() => _game.Await(jackpot.Play()));
        _game.Road.Trouble = Trouble.None;
        // Must return the prize of the game whose answer was lost. A new game would cost a second
        // price and spoil both sums below.
        var won = _game.Await(jackpot.Play());

        // FindSlot must know a slot for the prize; if it returned null, Value would throw.
        var result = jackpot.PickPrize(jackpot.FindSlot(won)!.Value);
        Assert.Equal(won.Amount, result.SelectedPrize.Amount);
        // Only the slot with index 3 makes a jackpot winner.
        Assert.Equal(result.SelectedPrizeIndex == 3, result.JackpotWinner);
        _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));
        Assert.Equal(tickets - jackpot.PlayPrice().Get().Amount, Owned(CurrencyId.Tickets));
        Assert.Equal(chips + won.Amount, Owned(CurrencyId.Chips));
    }

    [Fact]
    public void Free_chips_are_shown_as_taken_and_a_failure_is_never_a_win()
    {
        MiniGamesModel games = new();
        // The games aren't loaded yet, and that counts as a failure, not as an exception.
        Assert.False(_game.Await(games.Play(MiniGameId.FreeChips, CurrencyId.None, "")).IsSuccess);
        _game.Await(games.LoadMiniGames(LoadingMode.Remote));

        _game.Road.Trouble = Trouble.Down;
        Assert.False(_game.Await(games.Play(MiniGameId.FreeChips, CurrencyId.None, "")).IsSuccess);
        _game.Road.Trouble = Trouble.None;
        Assert.True(_game.Await(games.Play(MiniGameId.FreeChips, CurrencyId.None, "")).IsSuccess);

        // The model marks the chips as taken by itself, without loading the games again.
        Assert.False(games.MiniGames().Get().Single(static game => game.Id == MiniGameId.FreeChips).IsAvailableToPlay);
        Assert.False(_game.Await(games.Play(MiniGameId.FreeChips, CurrencyId.None, "")).IsSuccess);
    }

    [Fact]
    public void Free_chips_that_another_device_has_taken_are_shown_as_taken()
    {
        // Two models with their own loaded lists stand for two devices of one player.
        MiniGamesModel here = new();
        MiniGamesModel there = new();
        _game.Await(here.LoadMiniGames(LoadingMode.Remote));
        _game.Await(there.LoadMiniGames(LoadingMode.Remote));
        Assert.True(_game.Await(there.Play(MiniGameId.FreeChips, CurrencyId.None, "")).IsSuccess);

        // This model still believes the chips are available; the server's refusal has to correct
        // it.
        Assert.Equal(OperationResult.Error, _game.Await(here.Play(MiniGameId.FreeChips, CurrencyId.None, "")).Result);

        Assert.False(here.MiniGames().Get().Single(static game => game.Id == MiniGameId.FreeChips).IsAvailableToPlay);
    }

    /// <summary>
    /// Reads only the stored balance. A new repository sees the same amounts because the store is
    /// shared.
    /// </summary>
    private static long Owned(CurrencyId currency) => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(currency);
}
