/*
 * Holds the profile and balance of this device's player in two data sources and offers values
 * derived from them: a picture path and the amount owned in a currency. Load fills both once,
 * through two requests that do not wait for each other. Follow feeds later balance changes into
 * the same balance source, so Owned reflects either way in.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Who plays a small game, and what he owns, as the screen's corners show it.</summary>
internal sealed class MiniGamePlayer(IBalanceModel balanceModel, IPlayersModel playersModel)
{
    private readonly DataSource<PlayerProfile> _playerProfile = new();
    private readonly DataSource<PlayerBalance> _playerBalance = new();

    /// <summary>Where his picture is.</summary>
    public ISource<string> Avatar => _playerProfile.Map(static profile => AvatarImagePathMapper.Default.Map(profile.AvatarUrl));

    public ISource<long> Owned(CurrencyId currency) => _playerBalance.Map(balance => balance.GetCurrencyAmount(currency));

    /// <summary>Hears of every change until it is disposed.</summary>
    public IDisposable Follow() => balanceModel.OnPlayerBalanceChanged().Subscribe(_playerBalance.Accept);

    public void Load()
    {
        CacheThenCloud.Load(LoadPlayerBalance).Forget();
        CacheThenCloud.Load(LoadPlayerProfile).Forget();
    }

    /// <summary>
    /// A missing balance, or one with zero currencies, is dropped, so an earlier one stays in
    /// place. Changes heard through Follow are not filtered like this.
    /// </summary>
    private async Task LoadPlayerBalance(LoadingMode loadingMode)
    {
        if (await balanceModel.GetPlayerBalance(loadingMode) is { Currencies.Count: > 0 } balance)
            _playerBalance.Accept(balance);
    }

    private async Task LoadPlayerProfile(LoadingMode loadingMode)
    {
        if (await playersModel.GetPlayerProfile(loadingMode, playerId: null) is { } profile)
            _playerProfile.Accept(profile);
    }
}
