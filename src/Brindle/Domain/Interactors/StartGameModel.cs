/*
 * Decides whether a player may start a game, and reports the decision either directly or as an
 * event. StartGame begins the check without waiting and publishes through OnStartGameResult;
 * CanStartGame returns the same kind of result to its caller. A paid game still running comes
 * before balance and connection, as it can be resumed for free. Each new request cancels the
 * former one, and Dispose cancels whatever is left.
 */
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
    IGameRepository gameRepository,
    IRequestStartGameHandlerFunction requestStartGame,
    ICheckGameScoreMultiplierAvailabilityFunction isScoreMultiplierAvailable) : IStartGameModel
{
    /// <summary>What a player who can pay for a new game waits at most to hear of an old one.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(0.5);

    private readonly EventsSource<StartGameResult> _onStartGameResult = new();
    private readonly DisposableCancellationTokenSource _tokensSource = new();

    /// <summary>
    /// The latest request only; it is linked to _tokensSource, so that releasing either one can end
    /// the check.
    /// </summary>
    private DisposableCancellationTokenSource? _activeStartGameRequest;

    public StartGameModel() : this(
        new BrindleGamesRepository(),
        new BalanceRepository(),
        new HostRepository(),
        new GameRepository(),
        RequestStartGameHandlerFunction.Default,
        CheckGameScoreMultiplierAvailabilityFunction.Default)
    {
    }

    public ISource<StartGameResult> OnStartGameResult() => _onStartGameResult;

    public async Task<StartGameResult> CanStartGame(BrindleGameId gameId)
    {
        if (gamesRepository.GetBrindleGames().Find(game => game.Id == gameId) is not { } game)
            return new(false, false, StartGameError.GameNotFound, null);

        // A balance equal to the cost is enough.
        var isAffordable = balanceRepository.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) >= game.Cost;
        var obstacle = isAffordable ? Task.FromResult(StartGameError.None) : FindError(); // a server that keeps silent does so only once
        // A player who can pay waits half a second at most. One who cannot waits without limit,
        // since an old game is the only way in.
        if (await FindPaidGame(gameId, isAffordable ? s_patience : Timeout.InfiniteTimeSpan) is { } running)
            return new(true, false, StartGameError.None, game, running);

        // The host check was started before the search for a running game, so its answer may be
        // here already.
        var error = await obstacle;
        return new(error == StartGameError.None, isScoreMultiplierAvailable.Execute(), error, game);
    }

    public void StartGame(BrindleGameId gameId) => RequestStart(gameId).Forget();

    public Task<RunningGame?> FindRunningGame() => gameRepository.FindRunningGame();

    public void Dispose()
    {
        _tokensSource.Release();
        _activeStartGameRequest?.Release();
    }

    private async Task RequestStart(BrindleGameId gameId)
    {
        try
        {
            // The former check is released before the new one starts, so its late result is not
            // published after the newer one.
            _activeStartGameRequest?.Release();
            requestStartGame.Execute(gameId);
            _activeStartGameRequest = _tokensSource.CreateLinkedTokenSource();
            // A cancelled check ends in the catch below and sends no event.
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

    /// <summary>Whoever was torn from such a game goes on with it, and neither pays nor spins again.</summary>
    private async Task<RunningGame?> FindPaidGame(BrindleGameId gameId, TimeSpan patience)
    {
        var question = FindRunningGame();
        // Waits until the answer is there or the patience has run out, whichever comes first.
        await question.RealTimeout(patience);
        // A late or failed answer counts as no running game. The await only reads a finished task,
        // and a lobby or a game with another id gives null too.
        return question.IsCompletedSuccessfully && await question is { IsLobby: false } running && running.Game == gameId ? running : null;
    }

    /// <summary>
    /// Called only when the balance is too low: a reachable host leaves the balance as the reason,
    /// an unreachable one is reported as a missing connection.
    /// </summary>
    private async Task<StartGameError> FindError() =>
        await hostRepository.GetHostReachability() ? StartGameError.NotEnoughBalance : StartGameError.NoInternetConnection;
}
