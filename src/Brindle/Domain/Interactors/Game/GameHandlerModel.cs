/*
 * Follows one player's match from its start to its posted result: it takes the price, registers
 * for tournaments, and works out the score. SetGameStarted comes first, since it opens
 * registration and decides whether there is anything to pay. HandleGameEvent then stores each
 * snapshot and retries whatever payment or registration is still open. GameOver or PlayerQuitGame
 * builds the result and posts it in the background, while FinishGame hands the stored result to
 * listeners. Payment, registration and posting are not awaited by the callers, so flags and the
 * payment task tell the steps how far the others have come.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IGameHandlerModel"/>
public sealed class GameHandlerModel(
    IBalanceRepository balanceRepository,
    ITournamentsRepository tournamentsRepository,
    IBrindleSessionDataRepository sessionDataRepository,
    IBrindlePlayerPrefsRepository playerPrefsRepository,
    IBrindleGamesRepository gamesRepository,
    IGameStatisticsRepository statisticsRepository,
    ISyncTournamentDataFunction syncTournamentData,
    GameReports reports) : IGameHandlerModel
{
    /// <summary>How the server answers whoever has too few chips.</summary>
    private const long NotEnough = 402;

    /// <summary>
    /// Stays 0 until the server has accepted the payment, so a free or unpaid game shows no price.
    /// </summary>
    private readonly BehaviorProperty<int> _paidGamePrice = new(0);
    private readonly BehaviorProperty<BrindlePlayer> _mainPlayer = new(BrindlePlayer.None);
    private readonly BehaviorProperty<BrindlePlayer> _opponentPlayer = new(BrindlePlayer.None);
    private readonly EventsSource<GameResult> _onFinishGame = new();

    // An answer that got lost leaves open whether the game is paid, so every attempt carries the same name.
    private string _paymentId = $"{Guid.NewGuid():N}";

    private GameId _paidGameId;
    /// <summary>
    /// The latest snapshot. Events without one leave it alone, so quitting and completing work from
    /// the last known state.
    /// </summary>
    private GameState? _gameState;
    private GameResult? _gameResult;
    /// <summary>
    /// Decided by SetGameStarted for a paid game. A 402 answer clears it, which ends the attempts.
    /// </summary>
    private bool _canPayForGame;
    private bool _canRegisterInTournaments;
    /// <summary>
    /// The latest attempt to pay. It begins as a completed task, so the first attempt may start at
    /// once and PostResult can await it even when nothing was to be paid.
    /// </summary>
    private Task _payment = Task.CompletedTask;
    private bool _isPaid;
    private bool _isRegistering;
    private bool _isRegistered;
    /// <summary>
    /// True once the running game has its result. PlayerQuitGame reads it so that leaving after the
    /// end does not overwrite a win; GameStart opens it again.
    /// </summary>
    private bool _isDecided;

    public GameHandlerModel() : this(
        new BalanceRepository(),
        new TournamentsRepository(),
        new BrindleSessionDataRepository(),
        new BrindlePlayerPrefsRepository(),
        new BrindleGamesRepository(),
        new GameStatisticsRepository(),
        new SyncTournamentDataFunction(),
        new GameReports(new GameRepository()))
    {
    }

    public IProperty<float> WinScoreMultiplier() => sessionDataRepository.WinnerGameScoreMultiplier();

    public IProperty<int> PaidGamePrice() => _paidGamePrice;

    public IProperty<BrindlePlayer> MainPlayer() => _mainPlayer;

    public IProperty<BrindlePlayer> OpponentPlayer() => _opponentPlayer;

    public ISource<GameResult> OnFinishGame() => _onFinishGame;

    public void SetGameStarted(GameId gameId, bool freeGame, string roomId = "", GameState? running = null)
    {
        // Without a running game the snapshot already held is kept.
        _gameState = running ?? _gameState;
        _canRegisterInTournaments = true;
        RegisterInTournaments().Forget();
        if (freeGame)
            return;

        if (roomId.Length > 0)
        {
            // The room id takes the place of the random one, so a new instance that returns to the
            // room pays under the same name. It must be set before the first payment, and
            // UseUpMultiplier compares it with the saved room.
            _paymentId = roomId;
            KeepMultiplier(roomId);
        }

        // FindGame reads this field, so it is set before the price is looked up. Without a room
        // id, an unknown game throws from here to the caller; with one, CanAfford is skipped and
        // Pay logs the failed lookup instead.
        _paidGameId = gameId;

        // Whoever has come back may have paid with his last chips. Only the server knows.
        _canPayForGame = roomId.Length > 0 || CanAfford(FindGame());
        PayForGame();
    }

    public void HandleGameEvent(GameEvent gameEvent)
    {
        // The snapshot is stored before anything else, because CompleteGame reads it further down
        // for the same event.
        if (gameEvent.DataSnapshot is { } snapshot)
        {
            _gameState = snapshot;
            reports.Report(gameEvent.Id, snapshot, _mainPlayer.Get().Id);
        }

        // On GameOver this runs before CompleteGame, so the result still waits for one last
        // attempt to pay.
        PayForGame();
        if (_canRegisterInTournaments && !_isRegistered)
            RegisterInTournaments().Forget();

        // Friends may begin their next game while this player still reads how the last one ended, so its result stays.
        if (gameEvent.Id == GameEventId.GameStart)
            _isDecided = false;
        else if (gameEvent.Id == GameEventId.GameOver)
            CompleteGame();
    }

    public void HandleMainPlayer(BrindlePlayer player)
    {
        // None is ignored, so the last known player remains and his id can still be matched with
        // the round winners.
        if (!player.IsNone)
            _mainPlayer.Set(player);
    }

    public void HandleOpponentPlayer(BrindlePlayer player)
    {
        // An opponent who has left stays known here, and the result can still name him.
        if (!player.IsNone)
            _opponentPlayer.Set(player);
    }

    public void FinishGame()
    {
        if (_gameResult is null)
            Log.Warning("Game Result is empty!");
        else
            _onFinishGame.Accept(_gameResult);
    }

    public void PlayerQuitGame()
    {
        // Comes before both early returns, so leaving uses up the multiplier even without a
        // snapshot or after the end.
        UseUpMultiplier();
        if (_gameState is null)
        {
            Log.Warning("Game State is empty!");
            return;
        }

        // A game that ended while the player was asked whether to leave keeps its result.
        if (_isDecided)
            return;

        _isDecided = true;
        // No win and no score are filled in: whoever leaves an undecided game gets neither.
        _gameResult = new()
        {
            PlayedGame = _gameState.Game,
            ResultState = _gameState,
            OpponentFirebasePlayerId = _opponentPlayer.Get().FirebasePlayerId,
        };
        PostResult(_gameResult, withTournaments: false).Forget();
    }

    /// <summary>What was won for a game counts there, also for a player who comes back to it in another window.</summary>
    private void KeepMultiplier(string roomId)
    {
        // A new room saves the current multiplier, a known room restores the saved one. Entering
        // room A with 1.3 saves 1.3; coming back in a session that holds 1 sets 1.3 again. Once
        // used up, the saved value is 1.
        var multiplier = sessionDataRepository.WinnerGameScoreMultiplier();
        if (playerPrefsRepository.MultipliedRoom == roomId)
            multiplier.Set(playerPrefsRepository.RoomMultiplier);
        else
            (playerPrefsRepository.MultipliedRoom, playerPrefsRepository.RoomMultiplier) = (roomId, multiplier.Get());
    }

    private void UseUpMultiplier()
    {
        sessionDataRepository.WinnerGameScoreMultiplier().Set(1);
        if (playerPrefsRepository.MultipliedRoom == _paymentId)
            playerPrefsRepository.RoomMultiplier = 1;
    }

    /// <summary>Tried again with each event until the server has taken the price, once.</summary>
    private void PayForGame()
    {
        // The completed check keeps two attempts from overlapping. Pay catches its own exceptions,
        // so a failed attempt also counts as completed and the next event may try again.
        if (_canPayForGame && !_isPaid && _payment.IsCompleted)
            _payment = Pay();
    }

    private async Task Pay()
    {
        try
        {
            var game = FindGame();
            await balanceRepository.SpendPlayerBalance(CurrencyId.Chips, game.Cost, _paymentId);
            _isPaid = true;
            _paidGamePrice.Set(game.Cost);
        }
        catch (HttpException refusal) when (refusal.Code == NotEnough)
        {
            _canPayForGame = false;
        }
        catch (Exception exception)
        {
            // The next event tries again, so a few words must do.
            Log.Warning($"The game is not paid: {exception.Message}");
        }
    }

    private BrindleGame FindGame()
    {
        var id = GameIdConverter.ToBrindleGameId(_paidGameId);
        return gamesRepository.GetBrindleGames().Find(game => game.Id == id)
            ?? throw new InvalidOperationException($"game with id {_paidGameId} not exists!");
    }

    /// <summary>Whoever has too few chips plays for fun. As long as nobody knows what he has, the server is asked.</summary>
    private bool CanAfford(BrindleGame game)
    {
        // An empty currency list means the balance is not known yet and counts as enough.
        // Otherwise, at a cost of 100, a player with 100 chips can pay and one with 99 can't.
        var balance = balanceRepository.GetPlayerBalance();
        return balance.Currencies.Count == 0 || balance.GetCurrencyAmount(CurrencyId.Chips) >= game.Cost;
    }

    private async Task RegisterInTournaments()
    {
        if (_isRegistering || _isRegistered)
        {
            Log.Info(_isRegistering ? "tournament registration already in progress" : "player already registered in tournament");
            return;
        }

        // Set before the await, so an event that arrives meanwhile starts no second request.
        _isRegistering = true;
        try
        {
            // An answer of false leaves registration open, just as an exception does, and the next
            // event asks again.
            _isRegistered = await tournamentsRepository.RegisterPlayerInTournaments();
        }
        catch (Exception exception)
        {
            Log.Warning($"The player is in no tournament: {exception.Message}");
        }
        finally
        {
            _isRegistering = false;
        }
    }

    private void CompleteGame()
    {
        // Needs at least one finished round, because the winner of the last one counts as the
        // winner of the game.
        if (_gameState is not { RoundResults: [.., var lastRound] } state)
        {
            Log.Warning("Game State is empty!");
            return;
        }

        _isDecided = true;
        var mainPlayerId = _mainPlayer.Get().Id;
        var isWin = lastRound.WinnerId == mainPlayerId;
        var score = lastRound.GetPlayerScore(mainPlayerId);
        // A loser's score is multiplied by 1, and a winner's by no less than 1.
        var winMultiplier = isWin ? Math.Max(1, sessionDataRepository.WinnerGameScoreMultiplier().Get()) : 1;
        // The cast drops the fraction: 170 x 1.3 gives 221, and 85 x 1.5 = 127.5 gives 127.
        _gameResult = new()
        {
            PlayedGame = state.Game,
            ResultState = state,
            IsWin = isWin,
            GameScore = score,
            FinalGameScore = (int)((decimal)winMultiplier * score), // floats would lose a point of 170 x 1.3
            OnWinScoreMultiplier = winMultiplier,
            TotalRouns = state.Round,
            RoundsWon = state.RoundResults.Count(round => round.WinnerId == mainPlayerId),
            GameDuration = state.GetGameDuration(),
            OpponentFirebasePlayerId = _opponentPlayer.Get().FirebasePlayerId,
        };
        // Only after the result has taken the multiplier, since this sets it back to 1.
        UseUpMultiplier();
        PostResult(_gameResult, withTournaments: true).Forget();
    }

    private async Task PostResult(GameResult result, bool withTournaments)
    {
        try
        {
            // The price may still be on its way.
            await _payment;
            // A completed game that was not paid is posted nowhere. One that the player left is
            // posted either way, without a payment id if unpaid.
            if (withTournaments && !_isPaid)
                return;

            // The balance is refreshed only when the server answers true; the league is
            // synchronized after either answer.
            if (await statisticsRepository.PostGameResult(result, _isPaid ? _paymentId : null))
                balanceRepository.RefreshPlayerBalance();
            if (withTournaments)
                await syncTournamentData.Execute(TournamentClass.League);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
