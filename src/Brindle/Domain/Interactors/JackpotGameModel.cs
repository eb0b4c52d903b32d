/*
 * Runs the jackpot game: loads it, lays its chip prizes out in a row of slots, plays it on the
 * server and records the slot where the play ended. Initialize comes first, since it fills the
 * slots and the price that the rest reads. A round then goes through Play, which asks the server
 * what was won, FindSlot, which turns the winnings into a slot, and PickPrize, which publishes
 * that slot as the result.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class JackpotGameModel : IJackpotGameModel
{
    private const int FewestPrizes = 4;

    private readonly BehaviorProperty<OperationState> _initializationState = new(OperationState.None);
    private readonly BehaviorProperty<JackpotGameResult> _gameResult = new(JackpotGameResult.Empty);
    private readonly BehaviorProperty<OperationState> _gameState = new(OperationState.None);
    private readonly BehaviorProperty<List<MiniGamePrize>> _prizes = new([]);
    private readonly BehaviorProperty<MiniGamePrize?> _jackpotPrize = new(null);
    private readonly BehaviorProperty<MiniGame> _jackpotGame = new(MiniGame.None);
    private readonly BehaviorProperty<CurrencyAmount> _playPrice = new(new(CurrencyId.Tickets, 0));
    private readonly IMiniGamesRepository _miniGamesRepository = new MiniGamesRepository();
    private readonly IBalanceRepository _balanceRepository = new BalanceRepository();

    /// <summary>Names the drop until its prize is known.</summary>
    private string? _playId;

    public IProperty<OperationState> InitializationState() => _initializationState;

    /// <summary>
    /// Compares the tickets in the balance at hand, without asking the server. Until a price is
    /// loaded the threshold is 0.
    /// </summary>
    public bool IsEnoughBalanceToPlay() => _balanceRepository.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Tickets) >= _playPrice.Get().Amount;

    public IProperty<MiniGame> JackpotGame() => _jackpotGame;

    public IProperty<List<MiniGamePrize>> Prizes() => _prizes;

    public IProperty<MiniGamePrize?> JackpotPrize() => _jackpotPrize;

    public IProperty<OperationState> GameState() => _gameState;

    public IProperty<JackpotGameResult> GameResult() => _gameResult;

    public IProperty<CurrencyAmount> PlayPrice() => _playPrice;

    public async Task<bool> Initialize(LoadingMode loadingMode)
    {
        // A finished load is not repeated, and a call during a running one gets false at once
        // instead of waiting.
        if (_initializationState.Get() != OperationState.None)
            return _initializationState.Get() == OperationState.Completed;

        _initializationState.Set(OperationState.InProgress);
        try
        {
            var game = await _miniGamesRepository.GetMiniGame(loadingMode, MiniGameId.Jackpot);
            if (game is { Prizes.Count: >= FewestPrizes })
                Show(game);
            // Without a game the state goes back to None, so that a later call, perhaps with
            // another loading mode, may try again.
            _initializationState.Set(game is null ? OperationState.None : OperationState.Completed);
            return game is not null;
        }
        catch
        {
            _initializationState.Set(OperationState.None);
            throw;
        }
    }

    public async Task<MiniGamePlayResult> Play()
    {
        // Clears the last round's result first, so that it isn't taken for this one's while the
        // server is asked.
        _gameResult.Set(JackpotGameResult.Empty);
        // An id left from a play that failed or threw is sent again, so the retry carries the same
        // name. Success clears it, and the next play gets a new one.
        _playId ??= Guid.NewGuid().ToString();
        var price = _playPrice.Get();
        var won = await _miniGamesRepository.PlayMiniGame(MiniGameId.Jackpot, price.Id, price.Amount, prizeId: null, _playId);
        if (won.IsSuccess)
            _playId = null;
        return won;
    }

    public int? FindSlot(MiniGamePlayResult won)
    {
        // The same prize can lie in two slots. In a row of 10, 20, 50, 500, 50, 20, 10, winning 20
        // gives index 1 or 5 at random, winning 500 gives 3, and winning 30 gives null.
        var slots = _prizes.Get().Index().Where(slot => slot.Item.Currency == won.AddedCurrency && slot.Item.Amount == won.Amount).ToList();
        return slots.Count == 0 ? null : slots[Random.Shared.Next(slots.Count)].Index;
    }

    public JackpotGameResult PickPrize(int index)
    {
        var prizes = _prizes.Get();
        // The index must lie within the current slots, as one from FindSlot does while the prizes
        // stay the same.
        var result = new JackpotGameResult(prizes, index, prizes[index] == _jackpotPrize.Get());
        _gameResult.Set(result);
        return result;
    }

    private void Show(MiniGame game)
    {
        List<MiniGamePrize> chips = [.. game.Prizes.Where(static prize => prize.Currency == CurrencyId.Chips).OrderBy(static prize => prize.Amount)];
        // The row rises to the largest prize in the middle and falls again. Sorted chips of 10,
        // 20, 50, 100 and 500 become 10, 20, 50, 500, 50, 20, 10; the 100 gets no slot.
        _prizes.Set([chips[0], chips[1], chips[2], chips[^1], chips[2], chips[1], chips[0]]);
        _jackpotGame.Set(game);
        _jackpotPrize.Set(chips[^1]);
        if (game.Payments is [var price, ..])
            _playPrice.Set(new(price.Currency, price.Amount));
    }
}
