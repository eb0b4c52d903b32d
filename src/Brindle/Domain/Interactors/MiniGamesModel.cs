/*
 * Keeps the list of mini-games and plays them on the server. LoadMiniGames has to fill the list
 * first, because Play takes price and default prize from it. After a successful play, or one the
 * server turned down as a conflict, the balance and that one game are fetched again so that the
 * screen shows the new state. Play reports failures as results and not as exceptions, while
 * LoadMiniGames lets them through. Ids of plays without a successful answer are kept between
 * calls, so that a retry carries the same id.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class MiniGamesModel : IMiniGamesModel
{
    /// <summary>
    /// The HTTP status for a conflict with the present state, which Play handles apart from other
    /// failures.
    /// </summary>
    private const int NotNow = 409;

    private readonly BehaviorProperty<OperationState> _loadingState = new(OperationState.None);
    private readonly BehaviorProperty<List<MiniGame>> _miniGames = new([]);
    private readonly IMiniGamesRepository _miniGamesRepository = new MiniGamesRepository();
    private readonly IBalanceRepository _balanceRepository = new BalanceRepository();

    /// <summary>Names the plays whose answer never came, so that one tried again counts once.</summary>
    private readonly Dictionary<MiniGameId, string> _unansweredPlays = [];

    public IProperty<OperationState> LoadingState() => _loadingState;

    public IProperty<List<MiniGame>> MiniGames() => _miniGames;

    public bool IsMiniGameLoaded(MiniGameId miniGame) => Find(miniGame) is not null;

    public async Task LoadMiniGames(LoadingMode loadingMode)
    {
        // A second call during a load returns at once and doesn't wait for the first.
        if (_loadingState.Get() == OperationState.InProgress)
            return;

        _loadingState.Set(OperationState.InProgress);
        try
        {
            _miniGames.Set(await _miniGamesRepository.GetMiniGames(loadingMode));
            // The server has told by now whether a lost play counted: the next one is another.
            if (loadingMode == LoadingMode.Remote)
                _unansweredPlays.Clear();
        }
        finally
        {
            // Judged by the games held, not by this load: a failed refresh over a filled list ends
            // as Completed, and the exception still goes to the caller. With no games the state
            // returns to None.
            _loadingState.Set(_miniGames.Get().Count > 0 ? OperationState.Completed : OperationState.None);
        }
    }

    public async Task<MiniGamePlayResult> Play(MiniGameId miniGame, CurrencyId paymentCurrency, string? prizeId)
    {
        try
        {
            // A game not in the list throws here, and the last catch below turns that into a
            // ServerError result.
            var game = Find(miniGame) ?? throw new InvalidOperationException($"!MiniGame not Loaded {miniGame}");
            // Without a chosen prize the game's first one is sent, or null when it has none.
            var result = await Play(game, paymentCurrency, string.IsNullOrEmpty(prizeId) ? game.Prizes.FirstOrDefault()?.Id : prizeId);
            // Both refreshes catch their own failures, so a play that was won is still reported as
            // won when the refresh doesn't get through.
            if (result.IsSuccess)
                await Task.WhenAll(RefreshBalance(), RefreshMiniGame(miniGame));
            return result;
        }
        catch (HttpException exception) when (exception.Code == NotNow)
        {
            // Another device has played, and won. The game then shows how long to wait, and needs no other words.
            await Task.WhenAll(RefreshBalance(), RefreshMiniGame(miniGame));
            // Must follow the refresh, as it reads the updated game. One now unavailable gives
            // Error, since its waiting time explains the refusal; otherwise, as when the refresh
            // failed and the old entry still says available, it gives ServerError.
            return Failure(Find(miniGame) is { IsAvailableToPlay: false } ? OperationResult.Error : OperationResult.ServerError);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return Failure(OperationResult.ServerError);
        }
    }

    private static MiniGamePlayResult Failure(OperationResult result) => new(result, CurrencyId.None, 0);

    private MiniGame? Find(MiniGameId miniGame) => _miniGames.Get().Find(game => game.Id == miniGame);

    private async Task<MiniGamePlayResult> Play(MiniGame game, CurrencyId paymentCurrency, string? prizeId)
    {
        // A currency missing from the game's payments means a price of 0.
        var price = game.Payments.Find(payment => payment.Currency == paymentCurrency)?.Amount ?? 0;
        // Stored before the request goes out, so that the id survives an exception. If a play
        // times out, the next try for the same game sends the same id; after a success it is
        // removed and the next play gets a new one.
        if (!_unansweredPlays.TryGetValue(game.Id, out var playId))
            _unansweredPlays[game.Id] = playId = Guid.NewGuid().ToString();

        var result = await _miniGamesRepository.PlayMiniGame(game.Id, paymentCurrency, price, prizeId, playId);
        if (result.IsSuccess)
            _unansweredPlays.Remove(game.Id);
        return result;
    }

    private async Task RefreshBalance()
    {
        try
        {
            // The answer itself isn't used; the call is made to have the repository fetch the
            // balance anew.
            await _balanceRepository.GetPlayerBalance(LoadingMode.Remote);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async Task RefreshMiniGame(MiniGameId miniGame)
    {
        try
        {
            var fresh = await _miniGamesRepository.GetMiniGame(LoadingMode.Remote, miniGame) ?? throw new InvalidOperationException("MiniGame is null");
            // Replaces the one game in a new list, where it moves to the end. If the server gives
            // no game, the throw above is caught here and the old entry stays.
            _miniGames.Set([.. _miniGames.Get().Where(game => game.Id != miniGame), fresh]);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
