/*
 * Checks MiniGamesModel together with the balance against a server that GameWithServer runs, once
 * with a prize taken elsewhere and once without a connection. Await steps the game until a task
 * has its answer.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Tests.Data.Cloud;

namespace Kestrova.Common.Tests.Domain;

public sealed class MiniGamesTests : IDisposable
{
    private readonly GameWithServer _game = new();
    private readonly BalanceRepository _balance = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_prize_that_another_device_has_taken_is_paid_once_and_shows_here_too()
    {
        var model = new MiniGamesModel();
        _game.Await(model.LoadMiniGames(LoadingMode.Remote));
        var before = Chips(_game.Await(_balance.GetPlayerBalance(LoadingMode.Remote)));
        // Goes to the server past the model, so the model still believes that the prize is there
        // when it plays below.
        _game.Await(BrindleCloudServices.MiniGames.Play(new("freeChips", null) { RequestId = "elsewhere" }).Send());

        Assert.False(_game.Await(model.Play(MiniGameId.FreeChips, CurrencyId.None, null)).IsSuccess);

        // Read from what the device holds, without asking the server: the refused play alone must
        // have brought the new amount here.
        var shown = Chips(_balance.GetPlayerBalance());
        Assert.True(shown > before);
        Assert.Equal(shown, Chips(_game.Await(_balance.GetPlayerBalance(LoadingMode.Remote))));
    }

    /// <summary>The fixture counts the errors.</summary>
    [Fact]
    public void Being_offline_is_no_error_of_the_game()
    {
        var model = new MiniGamesModel();
        _game.Road.Trouble = Trouble.Down;

        Assert.ThrowsAny<Exception>(() => _game.Await(model.LoadMiniGames(LoadingMode.Remote)));

        // The failure reaches the caller as an exception, while the state returns to None so that
        // loading can be tried again.
        Assert.Equal(OperationState.None, model.LoadingState().Get());
    }

    private static long Chips(PlayerBalance balance) => balance.GetCurrencyAmount(CurrencyId.Chips);
}
