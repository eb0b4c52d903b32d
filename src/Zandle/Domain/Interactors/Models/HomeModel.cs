/*
 * Keeps the purchase status, last saved game, today's challenge result and user as properties that
 * listeners can follow. Initialize subscribes to changes and starts the loads, where LoadPlayer
 * asks for local and then remote data and _playerLoad marks late answers as stale.
 * DeleteLastGameSave waits until a new game has opened and lets EndGame book the old one, remove
 * it and pass its score to the tournament.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class HomeModel(
    IPurchasesRepository purchasesRepository,
    IZandleGameRepository gameRepository,
    IZandleTournamentsRepository tournamentsRepository,
    INimbalAuthRepository<ZandleUser> authRepository,
    INimbalUsersRepository<ZandleUser> usersRepository,
    IDailyChallengesRepository dailyChallengesRepository,
    IGetUserSubscriptionStatusFunction getUserSubscriptionStatusFunction) : IHomeModel
{
    private readonly BehaviorProperty<bool> _isUserHasActivePurchases = new(false);
    private readonly BehaviorProperty<Optional<GameSave>> _lastGameSave = new(Optional.Empty<GameSave>());
    private readonly BehaviorProperty<DailyChallengeResult> _dailyChallengeResult = new(Common.Domain.Entities.DailyChallengeResult.None);
    private readonly BehaviorProperty<ZandleUser?> _user = new(null);
    private readonly CompositeDisposable _disposables = [];
    private ZandleTournament? _availableTournament;
    private int _playerLoad;
    /// <summary>
    /// Keeps a second call from counting the same save twice while the first still waits.
    /// </summary>
    private bool _isDeletingGameSave;

    public IProperty<bool> IsUserHasActivePurchases => _isUserHasActivePurchases;

    public IProperty<Optional<GameSave>> LastGameSave => _lastGameSave;

    public IProperty<DailyChallengeResult> DailyChallengeResult => _dailyChallengeResult;

    public IProperty<ZandleUser?> User => _user;

    public void Initialize()
    {
        // Lets Initialize run again without doubling the subscriptions.
        _disposables.Clear();
        _disposables.Add(
            authRepository.OnUserChanged().Subscribe(_ => LoadPlayer()),
            purchasesRepository.OnPurchaseSuccess().Subscribe(() => LoadPurchases().Forget()),
            gameRepository.OnGameSaveChanged().Subscribe(LoadLastGameSave));
        // Gives listeners a result for today before the first answer arrives.
        _dailyChallengeResult.Set(NotPlayed(WallClock.Now.Date));
        LoadPurchases().Forget();
        LoadPlayer();
    }

    /// <summary>
    /// The save is ended only if the task gives true; on false or an exception it stays in place.
    /// </summary>
    public async Task DeleteLastGameSave(Task<bool> newGameOpening)
    {
        if (_isDeletingGameSave || !_lastGameSave.Get().HasValue)
            return;

        _isDeletingGameSave = true;
        try
        {
            // The new game may store itself before this one is counted.
            var save = _lastGameSave.Get().Get();
            if (await newGameOpening)
                await EndGame(save);
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
        }
        finally
        {
            _isDeletingGameSave = false;
        }
    }

    public void Dispose()
    {
        _disposables.Clear();
        // Makes answers still under way stale, so they no longer reach the properties.
        _playerLoad++;
    }

    private static DailyChallengeResult NotPlayed(DateTime day) =>
        new(day, progress: 0, completed: false, gameSaveData: string.Empty, hasGameSave: false);

    private async Task EndGame(GameSave save)
    {
        // Read again because the new game may have stored itself by now. If another game lies
        // there, the old one is still counted but nothing is deleted.
        var stored = gameRepository.GetGameSave();
        var isStored = stored?.IsSameMomentAs(save) == true;
        if (isStored)
            save = stored!; // A tournament may have confirmed some of its score meanwhile.

        var progress = save.GetProgress();
        // Covers only what came after the last report, so nothing is counted twice. Without a
        // reported state, progress is measured against itself and adds nothing.
        var unreported = progress.Since(save.Reported ?? progress).ToStatistics(save.GameScore, save.GameStage, gameOver: true);
        var isReported = false;
        // Statistics come first: if they cannot be saved, the result is not written and the save
        // is not deleted, so the game can be ended later.
        var result = gameRepository.StoreTogether(() =>
        {
            isReported = gameRepository.SaveGameStatistics(unreported) == OperationResult.Success;
            if (!isReported)
                return;

            // The result takes the progress of the whole game, unlike the statistics above.
            gameRepository.SaveGameResult(progress.ToStatistics(save.GameScore, save.GameStage, gameOver: true));
            if (isStored)
                gameRepository.DeleteGameSave();
        });
        if (!isReported || result != OperationResult.Success)
            return;

        // Done before the tournament is awaited, so a slow or failed sending does not keep the
        // ended game on show.
        _lastGameSave.Set(Optional.Empty<GameSave>());
        if (_availableTournament is { } tournament)
        {
            // Score the tournament has not yet confirmed is sent along: 40 pending and 60
            // unreported make 100.
            var score = save.PendingTournamentDeltaGameScore + unreported.GameScore;
            await tournamentsRepository.SaveTournamentGameStatistics(tournament.Id, unreported with { GameScore = score });
        }
    }

    private void LoadLastGameSave() => _lastGameSave.Set(Optional.OfNullable(gameRepository.GetGameSave()));

    private async Task LoadPurchases()
    {
        try
        {
            _isUserHasActivePurchases.Set(await getUserSubscriptionStatusFunction.Execute());
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async void LoadPlayer()
    {
        var load = ++_playerLoad;
        LoadLastGameSave();
        // Local data is finished before remote data is asked for, so the remote answer has the
        // last word.
        await LoadData(LoadingMode.Local, load);
        await LoadData(LoadingMode.Remote, load);
    }

    /// <summary>
    /// The three questions run side by side, each with its own catch, so one failure does not hold
    /// back the others.
    /// </summary>
    private Task LoadData(LoadingMode loadingMode, int load) => Task.WhenAll(
        Load(() => usersRepository.GetMyUser(loadingMode), _user.Set, load),
        Load(() => GetTodaysResult(loadingMode), _dailyChallengeResult.Set, load),
        Load(() => tournamentsRepository.GetAvailableTournament(loadingMode), SetTournament, load));

    private void SetTournament(ZandleTournamentResult answer)
    {
        // A failed answer leaves the tournament known so far.
        if (answer.Result == OperationResult.Success)
            _availableTournament = answer.Tournament;
    }

    /// <summary>What cannot be loaded stays as it is known, and an answer that comes after the player changed is not theirs.</summary>
    private async Task Load<T>(Func<Task<T>> ask, Action<T> show, int load)
    {
        try
        {
            // Called inside the try, so an exception thrown before the first await is caught too.
            var answer = await ask();
            if (load == _playerLoad)
                show(answer);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private async Task<DailyChallengeResult> GetTodaysResult(LoadingMode loadingMode)
    {
        // Read once, so the fallback is for the day that was asked about even if midnight passes
        // meanwhile.
        var today = WallClock.Now.Date;
        try
        {
            return await dailyChallengesRepository.GetDailyChallengeResult(today, loadingMode);
        }
        catch (KeyNotFoundException)
        {
            // No entry for the day means it was not played. Other exceptions go on to Load, which
            // keeps the known result.
            return NotPlayed(today);
        }
    }
}
