using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IStartGameModel"/>
public sealed class StartGameModel(
    IBrindleGamesRepository gamesRepository,
    IBalanceRepository balanceRepository,
    IHostRepository hostRepository,
    IRequestStartGameHandlerFunction requestStartGame,
    ICheckGameScoreMultiplierAvailabilityFunction isScoreMultiplierAvailable) : IStartGameModel
{
    private readonly EventsSource<StartGameResult> _onStartGameResult = new();
    private readonly DisposableCancellationTokenSource _tokensSource = new();

    private DisposableCancellationTokenSource? _activeStartGameRequest;

    public StartGameModel() : this(
        new BrindleGamesRepository(),
        new BalanceRepository(),
        new HostRepository(),
        RequestStartGameHandlerFunction.Default,
        CheckGameScoreMultiplierAvailabilityFunction.Default)
    {
    }

    public ISource<StartGameResult> OnStartGameResult() => _onStartGameResult;

    public async Task<StartGameResult> CanStartGame(BrindleGameId gameId)
    {
        if (gamesRepository.GetBrindleGames().Find(game => game.Id == gameId) is not { } game)
            return new(false, false, StartGameError.GameNotFound, null);

        var error = await FindError(game);
        return new(error == StartGameError.None, isScoreMultiplierAvailable.Execute(), error, game);
    }

    public void StartGame(BrindleGameId gameId) => _ = RequestStart(gameId);

    public void Dispose()
    {
        _tokensSource.Release();
        _activeStartGameRequest?.Release();
    }

    private async Task RequestStart(BrindleGameId gameId)
    {
        try
        {
            _activeStartGameRequest?.Release();
            requestStartGame.Execute(gameId);
            _activeStartGameRequest = _tokensSource.CreateLinkedTokenSource();
            _onStartGameResult.Accept(await CanStartGame(gameId).RunWithToken(_activeStartGameRequest.Token));
        }
        catch (OperationCanceledException)
        {
            // The player has asked for another game, or left.
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private async Task<StartGameError> FindError(BrindleGame game)
    {
        if (balanceRepository.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) >= game.Cost)
            return StartGameError.None;

        return await hostRepository.GetHostReachability() ? StartGameError.NotEnoughBalance : StartGameError.NoInternetConnection;
    }
}
