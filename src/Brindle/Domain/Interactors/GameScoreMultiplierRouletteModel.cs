/*
 * Runs a prize wheel whose first spin is free and whose later ones cost chips or an ad. Initialize
 * fills the wheel, sets the price and starts following the balance, so it has to come before Spin.
 * Spin pays if it must, draws a prize, thins out the smaller ones and decides what the next spin
 * costs. The winning multiplier goes to the session data, and Dispose ends the balance
 * subscription.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IGameScoreMultiplierRouletteModel"/>
public sealed class GameScoreMultiplierRouletteModel(
    IBrindleGamesRepository brindleGamesRepository,
    IBrindleSessionDataRepository sessionDataRepository,
    IBalanceRepository balanceRepository,
    IBrindleConfigRepository configRepository) : IGameScoreMultiplierRouletteModel
{
    private readonly BehaviorProperty<List<SpinScoreMultiplierRoulettePrize>> _activePrizes = new([]);
    /// <summary>
    /// The floor for the next draw: DrawPrize passes over anything with a smaller multiplier.
    /// </summary>
    private readonly BehaviorProperty<SpinScoreMultiplierRoulettePrize> _lastRoulettePrize = new(SpinScoreMultiplierRoulettePrize.None);
    private readonly BehaviorProperty<SpinType> _activeSpin = new(SpinType.Free);
    private readonly BehaviorProperty<CurrencyAmount> _paidSpinPrice = new(new(CurrencyId.Chips, 0));
    private readonly BehaviorProperty<CurrencyAmount> _playerBalance = new(new(CurrencyId.Chips, 0));
    /// <summary>
    /// The cost of the coming game, which CountBalance takes off the chips before they count as
    /// spendable.
    /// </summary>
    private readonly BehaviorProperty<int> _reservedPlayerBalance = new(0);
    private readonly CompositeDisposable _disposables = [];

    // An answer that got lost leaves open whether the spin is paid, so the next attempt carries the same name.
    private string _paymentId = NewPaymentId();

    public GameScoreMultiplierRouletteModel() : this(
        new BrindleGamesRepository(), new BrindleSessionDataRepository(), new BalanceRepository(), new BrindleConfigRepository())
    {
    }

    public IProperty<SpinType> ActiveSpin() => _activeSpin;

    public IProperty<List<SpinScoreMultiplierRoulettePrize>> ActiveSpinPrizes() => _activePrizes;

    public IProperty<CurrencyAmount> PlayerBalance() => _playerBalance;

    public IProperty<CurrencyAmount> PaidSpinPrice() => _paidSpinPrice;

    public void Initialize(BrindleGameId brindleGameId)
    {
        var multipliers = configRepository.GetGameScoreMuiltiplierCoefficients();
        // The big win is the last multiplier in configuration order, whatever its size: of three,
        // the one with id 2. It is marked before the shuffle, while position still tells.
        var prizes = multipliers.Select((multiplier, id) => new SpinScoreMultiplierRoulettePrize(id, multiplier, id == multipliers.Count - 1)).ToList();
        prizes.Shuffle();
        _activeSpin.Set(SpinType.Free);
        _activePrizes.Set(prizes);
        _paidSpinPrice.Set(new(CurrencyId.Chips, configRepository.GetRouletteSpinPrice()));
        // A game that is not found reserves nothing. This must be set before CountBalance reads
        // it.
        _reservedPlayerBalance.Set(brindleGamesRepository.GetBrindleGames().Find(game => game.Id == brindleGameId)?.Cost ?? 0);
        // Ends the subscription of an earlier Initialize, so that balance changes are not counted
        // twice.
        _disposables.Clear();
        _disposables.Add(balanceRepository.OnPlayerBalanceChanged().Subscribe(_ => CountBalance()));
        CountBalance();
    }

    public async Task<SpinMultiplierRouletteResult> Spin()
    {
        var spin = _activeSpin.Get();
        // Only a paid spin waits for a payment. When that fails, wheel and spin type stay as they
        // were, and the same spin can be tried again.
        if (spin == SpinType.None || (spin == SpinType.Paid && !await TryPay()))
            return new(false, SpinScoreMultiplierRoulettePrize.None, _activePrizes.Get(), spin);

        var prize = DrawPrize();
        // After the big win there is nothing better to draw, so further spins are refused.
        if (prize.IsBigWin)
        {
            _activeSpin.Set(SpinType.None);
        }
        else
        {
            RemoveSmallerPrizes(prize);
            // A balance equal to the price is still enough for a paid spin.
            _activeSpin.Set(_playerBalance.Get().Amount >= _paidSpinPrice.Get().Amount ? SpinType.Paid : SpinType.Ad);
        }

        _lastRoulettePrize.Set(prize);
        sessionDataRepository.WinnerGameScoreMultiplier().Set(prize.Multiplier);
        return new(true, prize, _activePrizes.Get(), _activeSpin.Get());
    }

    public void Dispose() => _disposables.Clear();

    private static string NewPaymentId() => $"{Guid.NewGuid():N}";

    private void CountBalance()
    {
        var chips = balanceRepository.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);
        // With 500 chips and a game that costs 200, 300 can be spent; with 100 chips it is 0, not
        // -100.
        _playerBalance.Set(new(CurrencyId.Chips, Math.Max(0, chips - _reservedPlayerBalance.Get())));
    }

    private async Task<bool> TryPay()
    {
        try
        {
            var price = _paidSpinPrice.Get();
            await balanceRepository.SpendPlayerBalance(price.Id, price.Amount, _paymentId, PaymentPurpose.ScoreSpin);
            // Reached only when spending did not throw, so the next paid spin counts as a new
            // payment.
            _paymentId = NewPaymentId();
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            balanceRepository.RefreshPlayerBalance(); // another device may have spent the chips
            return false;
        }
    }

    /// <summary>Nobody wins less than he has.</summary>
    private SpinScoreMultiplierRoulettePrize DrawPrize()
    {
        var last = _lastRoulettePrize.Get();
        // An equal multiplier may come up again. The filter matters because RemoveSmallerPrizes
        // can leave one smaller prize on the wheel.
        return _activePrizes.Get().FindAll(prize => prize.Multiplier >= last.Multiplier).GetRandomElement()!;
    }

    /// <summary>In pairs, so that the two colours of the sectors go on taking turns all around the wheel.</summary>
    private void RemoveSmallerPrizes(SpinScoreMultiplierRoulettePrize won)
    {
        var smaller = _activePrizes.Get().FindAll(prize => prize.Multiplier < won.Multiplier);
        // Halving and doubling rounds down to an even count. With 1, 2 and 3 below the prize won,
        // 3 and 2 go and 1 stays; a single smaller prize stays too.
        var removed = smaller.OrderByDescending(static prize => prize.Multiplier).Take(smaller.Count / 2 * 2).ToHashSet();
        _activePrizes.Set(_activePrizes.Get().FindAll(prize => !removed.Contains(prize)));
    }
}
