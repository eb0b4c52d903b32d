/*
 * Holds the switches and shortcuts of an internal settings screen: authentication modes, the
 * active host, and quick ways to empty the balance or win the jackpot. The switches and the host
 * are written to a repository and then read back into a property, so that listeners see what was
 * stored. Initialize has to succeed before the ticket and jackpot shortcuts, because they play the
 * two games it finds. Those shortcuts share one private Play, which throws on failure, so a
 * Success result means that the server accepted it.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class InternalSettingsModel : IInternalSettingsModel
{
    private readonly BehaviorProperty<bool> _randomUserAuthEnabled = new(false);
    private readonly BehaviorProperty<bool> _ignorePlayFabAuthEnabled = new(false);
    private readonly BehaviorProperty<List<CloudHost>> _cloudHosts = new([]);
    private readonly BehaviorProperty<MiniGame> _adGame = new(MiniGame.None);
    private readonly BehaviorProperty<MiniGame> _jackpotGame = new(MiniGame.None);
    private readonly IBalanceRepository _balanceRepository = new BalanceRepository();
    private readonly IMiniGamesRepository _miniGamesRepository = new MiniGamesRepository();
    private readonly IHostSettingsRepository _hostSettingsRepository = new BrindleHostSettingsRepository();
    private readonly IAuthSettingsRepository _authSettingsRepository = new AuthSettingsRepository();

    public IProperty<bool> IsRandomUserAuthEnabled() => _randomUserAuthEnabled;

    public IProperty<bool> IsIgnorePlayFabAuthEnabled() => _ignorePlayFabAuthEnabled;

    public IProperty<List<CloudHost>> CloudHosts() => _cloudHosts;

    public async Task Initialize()
    {
        _randomUserAuthEnabled.Set(_authSettingsRepository.IsRandomUserAuthEnabled);
        _ignorePlayFabAuthEnabled.Set(_authSettingsRepository.IsIgnorePlayFabAuthEnabled);
        _cloudHosts.Set(_hostSettingsRepository.GetCloudHosts());

        // Either load may fail and then gives an empty list, so one working source is enough as
        // long as it knows both games.
        var cached = await LoadMiniGames(LoadingMode.Local);
        var fresh = await LoadMiniGames(LoadingMode.Remote);
        // Both games are looked up before either is published, so a failure leaves the two
        // properties as they were.
        if (Find(MiniGameId.AdGame) is not { } adGame || Find(MiniGameId.Jackpot) is not { } jackpot)
            throw new InvalidOperationException("load mini-games failed!");

        _adGame.Set(adGame);
        _jackpotGame.Set(jackpot);

        // Fresh games come first in the joined list, so the server's version of a game wins over
        // the cached one, which serves when the fresh list lacks it.
        MiniGame? Find(MiniGameId id) => fresh.Concat(cached).FirstOrDefault(game => game.Id == id);
    }

    public void SetActiveCloudHost(string host)
    {
        _hostSettingsRepository.SetActiveHost(host);
        // The whole list is read again, since the choice of host was made in the repository and
        // not in the list held here.
        _cloudHosts.Set(_hostSettingsRepository.GetCloudHosts());
    }

    public void ToggleRandomUserAuthMode()
    {
        _authSettingsRepository.IsRandomUserAuthEnabled = !_authSettingsRepository.IsRandomUserAuthEnabled;
        _randomUserAuthEnabled.Set(_authSettingsRepository.IsRandomUserAuthEnabled);
    }

    public void ToggleIgnorePlayFabAuthMode()
    {
        _authSettingsRepository.IsIgnorePlayFabAuthEnabled = !_authSettingsRepository.IsIgnorePlayFabAuthEnabled;
        _ignorePlayFabAuthEnabled.Set(_authSettingsRepository.IsIgnorePlayFabAuthEnabled);
    }

    public async Task<OperationResult> SpendAllCurrencies()
    {
        // Remote, because the amounts to spend must be those the server holds now. With amounts 0,
        // 50 and 3, two requests go out side by side; if one fails, the other is not taken back.
        var balance = await _balanceRepository.GetPlayerBalance(LoadingMode.Remote);
        await Task.WhenAll(balance.Currencies
            .Where(static currency => currency.Amount > 0) // the server refuses to take nothing
            .Select(currency => _balanceRepository.SpendPlayerBalance(currency.Id, currency.Amount)));
        return OperationResult.Success;
    }

    public async Task<OperationResult> GetJackpotTicket()
    {
        var ticket = _adGame.Get().Prizes.Find(static prize => prize.Currency == CurrencyId.Tickets);
        await Play(_adGame.Get(), CurrencyId.None, ticket);
        return OperationResult.Success;
    }

    public async Task<OperationResult> WinJackpot()
    {
        // The ad game pays for the jackpot: its ticket prize covers the entry. If that play fails
        // it throws, and the jackpot is not tried.
        await GetJackpotTicket();
        await Play(_jackpotGame.Get(), CurrencyId.Tickets, _jackpotGame.Get().GetMaxPrize(CurrencyId.Chips));
        return OperationResult.Success;
    }

    private async Task<List<MiniGame>> LoadMiniGames(LoadingMode loadingMode)
    {
        try
        {
            return await _miniGamesRepository.GetMiniGames(loadingMode);
        }
        catch (Exception exception)
        {
            // The failure is logged and becomes an empty list, which lets Initialize go on with
            // the other source.
            Log.Warning(exception);
            return [];
        }
    }

    private async Task Play(MiniGame game, CurrencyId paymentCurrency, MiniGamePrize? prize)
    {
        if (prize is null)
            throw new InvalidOperationException($"{game.Id} has no such prize.");

        // A currency the game doesn't list among its payments costs 0, which is how the ad game is
        // played with CurrencyId.None if it lists no such payment.
        var price = game.Payments.Find(payment => payment.Currency == paymentCurrency)?.Amount ?? 0;
        var result = await _miniGamesRepository.PlayMiniGame(game.Id, paymentCurrency, price, prize.Id);
        if (!result.IsSuccess)
            throw new InvalidOperationException($"{game.Id}: {result.Result}");
        _balanceRepository.RefreshPlayerBalance(); // another device may have changed it before
    }
}
