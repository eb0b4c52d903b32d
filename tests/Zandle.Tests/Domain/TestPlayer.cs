/*
 * Stands in for the player, the configuration, tournaments, wallets, purchases and the journey,
 * all in one object with state that tests set directly. The games themselves go through a real
 * ZandleGameRepository with its mappers, over a back end in memory or one given to the
 * constructor. A TestPlayer can outlive a TestGame, so preferences, saves and balances carry over
 * from one game to the next. Methods that a game doesn't need throw NotSupportedException.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Nimbal;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>A player with a device and a record, who can open one game after another.</summary>
public sealed partial class TestPlayer :
    INimbalUsersRepository<ZandleUser>,
    IZandleConfigRepository,
    IZandleTournamentsRepository,
    ISessionDataRepository,
    IPurchasesRepository,
    IZandleWalletsRepository,
    IGetUserSubscriptionStatusFunction,
    IJourneyRepository
{
    /// <summary>
    /// Carries no data; listeners have to ask HasActivePurchases or Execute for the state.
    /// </summary>
    private readonly EventsSource _purchases = new();

    /// <param name="nimbal">The back end that keeps the player's games; one in memory when none is given.</param>
    public TestPlayer(INimbalApplication? nimbal = null) => Repository = new ZandleGameRepository(
        new GamePreviewMapper(),
        new SerializableGameSaveMapper(new SerializableGameBoardNumberMapper()),
        new GameSaveMapper(new GameBoardNumberMapper()),
        nimbal ?? BackEnd);

    /// <summary>
    /// Listeners are accepted and dropped, so this event is never raised.
    /// </summary>
    public event EventHandler JourneyCompleted
    {
        add { }
        remove { }
    }

    public event EventHandler WalletsChanged
    {
        add { }
        remove { }
    }

    /// <summary>
    /// Property initializers run before the constructor body, so BackEnd exists when the
    /// constructor falls back on it. If another back end is given, games are not kept here.
    /// </summary>
    public MemoryBackEnd BackEnd { get; } = new();

    public IZandleGameRepository Repository { get; }

    /// <summary>
    /// Start values for a player with hints in stock and a best score of 1000, which a short test
    /// game doesn't beat by accident. Tests change them on the instance.
    /// </summary>
    public IZandlePlayerPrefsRepository Prefs { get; } = PropertyBag.Create<IZandlePlayerPrefsRepository>(prefs =>
    {
        prefs.BestScore = 1000;
        prefs.LightbulbHintsCount = 5;
        prefs.UndoHintsCount = 5;
        prefs.BombHintsCount = 5;
        prefs.SwapHintsCount = 3;
        prefs.EraserHintsCount = 3;
        prefs.GamesUntilReviveAvailable = 2;
    });

    public NumbersGenerationAlgorithmVariant Algorithm { get; set; } = NumbersGenerationAlgorithmVariant.Linear;

    public float GamesPlayedCoefficient { get; init; }

    public float StageCoefficient { get; init; }

    public bool IsAdaptive { get; init; }

    /// <summary>
    /// Reaches the game through GetMyUser and is separate from Prefs.BestScore, so the record of
    /// the back end and that of the device can differ.
    /// </summary>
    public int RecordedBestScore { get; set; }

    public bool HasPurchases { get; set; }

    public bool IsInFirstSession { get; set; } = true;

    public int AppReviewThreshold { get; init; } = 1;

    /// <summary>Before the first sign-in there are no wallets.</summary>
    public bool IsSignedIn { get; set; } = true;

    public long Lightbulbs { get; set; } = 5;

    /// <summary>Completes when the wallets answer; the tests decide when.</summary>
    public Task WalletsReady { get; set; } = Task.CompletedTask;

    public ZandleTournament? Tournament { get; set; }

    public List<GameStatistics> TournamentReports { get; } = [];

    public Func<Task> OnTournamentReport { get; set; } = () => Task.CompletedTask;

    /// <summary>
    /// Holds the level last passed to SaveGame and is null before that; GetJourneyEvent hands it
    /// out again.
    /// </summary>
    public JourneyGameSave? JourneyLevel { get; private set; }

    public void Buy()
    {
        // Set before the notice, so a listener that asks at once already sees the purchase.
        HasPurchases = true;
        _purchases.Accept();
    }

    public Task<ZandleUser> GetMyUser(LoadingMode loadingMode)
    {
        // The best score goes into the second of the two statistics; the first stays empty.
        var classic = ZandleGameStatistics.Empty with { MaxScore = RecordedBestScore };
        return Task.FromResult(new ZandleUser("me", "Me", "", default, default, new(ZandleGameStatistics.Empty, classic)));
    }

    public Task<ZandleUser> GetUser(string userId, LoadingMode loadingMode) => throw new NotSupportedException();

    public float GetStartNumbersMatchingProbability() => 0.2f;

    public NumbersGenerationAlgorithmVariant GetNumbersGenerationAlgorithm() => Algorithm;

    public float GetGamesPlayedDifficultyCoefficient() => GamesPlayedCoefficient;

    public float GetGameStageDifficultyCoefficient() => StageCoefficient;

    public bool IsAdaptiveDifficultyEnabled() => IsAdaptive;

    public int GetBombHintRadius() => 1;

    public bool StartGameAfterTutorial() => true;

    public int GetGamesPlayedThresholdToAppReview() => AppReviewThreshold;

    /// <summary>
    /// Together with a threshold of 1, this leads to questions after 1, 6 and 11 games.
    /// </summary>
    public int GetGamesPlayedPeriodToAppReview() => 5;

    public int GetJourneyStartTime() => 5;

    public int GetJourneyAnnounceTime() => 2;

    public List<GameHintId> GetEnabledHints() => [GameHintId.Bomb, GameHintId.Undo];

    /// <summary>
    /// Having no tournament is also a success, with null in the result, and not an error.
    /// </summary>
    public Task<ZandleTournamentResult> GetAvailableTournament(LoadingMode loadingMode) =>
        Task.FromResult(new ZandleTournamentResult(OperationResult.Success, Tournament));

    public Task SaveTournamentGameStatistics(string tournamentId, GameStatistics gameStatistics)
    {
        // Recorded before the callback runs, so a report counts as sent even when the test makes
        // its task fail or wait.
        TournamentReports.Add(gameStatistics);
        return OnTournamentReport();
    }

    public void StartSession() => throw new NotSupportedException();

    public bool IsFirstSession() => IsInFirstSession;

    public int GetSessionId() => 0;

    public ISource OnPurchaseSuccess() => _purchases;

    public async Task<List<ZandleWallet>> GetWallets(LoadingMode loadingMode)
    {
        // IsSignedIn and Lightbulbs are read after the wait, so the answer shows their values at
        // the time WalletsReady completes, not at the time of the call.
        await WalletsReady;
        return !IsSignedIn ? [] : [new(ZandleCurrencyId.Lightbulbs, Lightbulbs)];
    }

    public OperationResult EditBalance(ZandleCurrencyId currencyId, long delta)
    {
        // Without a sign-in the balance stays as it is and the caller gets ServerError. Otherwise
        // the delta is added to Lightbulbs whatever the currency: -1 on 5 leaves 4.
        if (!IsSignedIn)
            return OperationResult.ServerError;
        Lightbulbs += delta;
        return OperationResult.Success;
    }

    public OperationResult Give(string giftId, ZandleCurrencyId currencyId, long amount) => EditBalance(currencyId, amount);

    public bool HasActivePurchases() => HasPurchases;

    public Task<bool> Execute() => Task.FromResult(HasPurchases);

    /// <summary>
    /// Builds a new info on each call, always started and not completed, around the level saved
    /// last.
    /// </summary>
    public JourneyInfo? GetJourneyEvent() => new(default, default, true, false, JourneyLevel);

    public void SaveJourneyEvent(JourneyInfo journeyInfo) => throw new NotSupportedException();

    public void SaveGame(JourneyGameSave journeyGameSave) => JourneyLevel = journeyGameSave;

    public void TakeJourneyReward() => throw new NotSupportedException();

    public Task<JourneyReward?> GetJourneyReward(LoadingMode loadingMode, string language) => throw new NotSupportedException();
}
