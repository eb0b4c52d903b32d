using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
/// <remarks>
/// The first bonus opens a window of 24 hours, and each claim moves it on by exactly that much. All times are those of the
/// player's clock, written as if it showed UTC.
/// </remarks>
public sealed class DailyBonusModel(
    IZandlePlayerPrefsRepository playerPrefsRepository,
    IZandleWalletsRepository walletsRepository,
    ISessionDataRepository sessionDataRepository,
    IDailyBonusRepository dailyBonusRepository,
    IPurchasesRepository purchasesRepository,
    IZandleCurrencyIdMapper currencyIdMapper,
    IGetUserSubscriptionStatusFunction getUserSubscriptionStatusFunction) : IDailyBonusModel
{
    private const int LastDay = 7;
    private const long WindowDuration = 24 * 60 * 60;

    private readonly BehaviorProperty<List<DailyBonus>> _dailyBonuses = new([]);
    private readonly BehaviorProperty<DailyBonus?> _activeDailyBonus = new(null);
    private readonly BehaviorProperty<bool> _isUserHasActivePurchases = new(false);
    private readonly CompositeDisposable _disposables = [];
    private bool _arePurchasesLoaded;

    /// <summary>The window that the active bonus belongs to.</summary>
    private long _activeWindow;

    public IProperty<List<DailyBonus>> DailyBonuses => _dailyBonuses;

    public IProperty<DailyBonus?> ActiveDailyBonus => _activeDailyBonus;

    public IProperty<bool> IsUserHasActivePurchases => _isUserHasActivePurchases;

    private long WindowStart
    {
        get => playerPrefsRepository.DailyBonusStartTime;
        set => playerPrefsRepository.DailyBonusStartTime = value;
    }

    private bool HasStreak => WindowStart != 0;

    public void Initialize()
    {
        _disposables.Clear();
        _disposables.Add(purchasesRepository.OnPurchaseSuccess().Subscribe(ReloadPurchases));
        _dailyBonuses.Set(dailyBonusRepository.GetDailyBonuses());
    }

    public async Task<bool> TryRequestDailyBonus()
    {
        if (!_arePurchasesLoaded)
            await LoadPurchases();

        var now = WallClock.Now.ToUnixTimestamp();
        if (IsClockBehind(now))
            return false;

        ClaimSeenBonus(now);
        if (HasStreak && now >= WindowStart + WindowDuration)
            (WindowStart, playerPrefsRepository.ClaimedDailyBonusDay) = (0, 0);
        playerPrefsRepository.LastCheckDailyBonusTime = now;

        if (sessionDataRepository.IsFirstSession() || now < WindowStart)
            return false;

        if (!HasStreak)
            WindowStart = now;
        _activeWindow = WindowStart;
        _activeDailyBonus.Set(FindNextBonus());
        return true;
    }

    public void ClaimDailyBonus(bool doubleBonus)
    {
        // The menu and the dialog each have a model: what one of them gave, the other must not give again.
        if (_activeDailyBonus.Get() is { } bonus && WindowStart == _activeWindow)
            Give(bonus, doubleBonus);
        _activeDailyBonus.Set(null);
    }

    public void Dispose() => _disposables.Clear();

    /// <summary>
    /// After a claim the next window begins within a day. When it seems further away, the clock was set back: nothing is due
    /// at once, but after a day by the new clock the streak goes on, instead of waiting for the old one.
    /// </summary>
    private bool IsClockBehind(long now)
    {
        if (WindowStart <= now + WindowDuration)
            return false;

        if (playerPrefsRepository.LastCheckDailyBonusTime > now)
            playerPrefsRepository.LastCheckDailyBonusTime = now;
        if (now < playerPrefsRepository.LastCheckDailyBonusTime + WindowDuration)
            return true;

        WindowStart = now;
        return false;
    }

    /// <summary>A bonus that was offered is not lost when the player forgot to take it.</summary>
    private void ClaimSeenBonus(long now)
    {
        var wasSeen = playerPrefsRepository.LastCheckDailyBonusTime >= WindowStart;
        if (HasStreak && wasSeen && now >= WindowStart + WindowDuration && FindNextBonus() is { } bonus)
            Give(bonus, _isUserHasActivePurchases.Get());
    }

    private DailyBonus? FindNextBonus()
    {
        var day = Math.Min(playerPrefsRepository.ClaimedDailyBonusDay + 1, LastDay);
        return dailyBonusRepository.GetDailyBonuses().Find(bonus => bonus.Day == day);
    }

    private void Give(DailyBonus bonus, bool isDoubled)
    {
        foreach (var reward in bonus.Rewards)
        {
            var currency = currencyIdMapper.Map(reward.Hint);
            var amount = isDoubled ? reward.Amount * 2 : reward.Amount;
            // The next game brings what the wallet could not take.
            if (walletsRepository.Give($"daily-bonus/{WindowStart}", currency, amount) != OperationResult.Success && currency == ZandleCurrencyId.Lightbulbs)
                playerPrefsRepository.UnsavedLightbulbs += amount;
        }

        WindowStart += WindowDuration;
        playerPrefsRepository.ClaimedDailyBonusDay = bonus.Day;
    }

    private async Task LoadPurchases()
    {
        _isUserHasActivePurchases.Set(await getUserSubscriptionStatusFunction.Execute());
        _arePurchasesLoaded = true;
    }

    private async void ReloadPurchases()
    {
        try
        {
            await LoadPurchases();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
