/*
 * Answers for everything around a match, so that a GameHandlerModel and its reports run without a
 * server. One object plays seven roles, and Model passes it to the model in each place where one
 * of them is needed. A test sets Payment and Balance beforehand, then reads the counters and lists
 * that the calls have filled. Calls that no test is meant to reach throw NotSupportedException, so
 * an unexpected one shows at once.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Tests.Domain;

/// <summary>A server that takes payments and results, and can be told to refuse or to be slow.</summary>
public sealed class MatchServices : IBalanceRepository, ITournamentsRepository, IGameStatisticsRepository, IBrindleGamesRepository,
    IBrindleSessionDataRepository, ISyncTournamentDataFunction, IAnalyticsManager
{
    /// <summary>
    /// One property for the life of the object, so a multiplier set through
    /// WinnerGameScoreMultiplier is still there at the next call.
    /// </summary>
    private readonly BehaviorProperty<float> _multiplier = new(1);
    private readonly EventsSource<PlayerBalance> _balances = new();

    /// <summary>The answer to a payment; none fails it.</summary>
    public Task<PlayerBalance>? Payment { get; set; } = Task.FromResult(PlayerBalance.None);

    /// <summary>As far as the device knows.</summary>
    public PlayerBalance Balance { get; set; } = PlayerBalance.None;

    /// <summary>
    /// A set, unlike Payments: two attempts at 100 chips with the same id leave one id here and two
    /// amounts there, which tells a repeated payment from a second one.
    /// </summary>
    public HashSet<string?> PaymentIds { get; } = [];

    public List<long> Payments { get; } = [];

    public int Registrations { get; private set; }

    public List<GameResult> Results { get; } = [];

    /// <summary>Names the payment for the game of the last result.</summary>
    public string? ResultPaymentId { get; private set; }

    public int Refreshes { get; private set; }

    public List<string> Reports { get; } = [];

    /// <summary>
    /// The reports get the same gameRepository as the caller names, and they write into Reports of
    /// this object.
    /// </summary>
    public GameHandlerModel Model(IGameRepository gameRepository) => new(this, this, this, new BrindlePlayerPrefsRepository(), this, this, this, Reporting(gameRepository));

    public void RefreshPlayerBalance()
    {
    }

    public Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode) => throw new NotSupportedException();

    public PlayerBalance GetPlayerBalance() => Balance;

    public ISource<PlayerBalance> OnPlayerBalanceChanged() => _balances;

    /// <summary>
    /// Sets the amount rather than adding to it, and drops any other currency. Balance is replaced
    /// before the event goes out, so a listener that asks GetPlayerBalance already gets the new
    /// amount; setting Balance directly tells nobody.
    /// </summary>
    public void ChangeChips(long chips)
    {
        Balance = new("", [new(CurrencyId.Chips, chips)]);
        _balances.Accept(Balance);
    }

    public Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId) => throw new NotSupportedException();

    /// <summary>
    /// Records the attempt before it answers, so a refused payment is counted too. With Payment set
    /// to null the returned task fails, while the call itself does not throw. Balance is left as it
    /// is; a test that needs it lower must change it.
    /// </summary>
    public Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount, string? paymentId = null, PaymentPurpose purpose = PaymentPurpose.Game)
    {
        Assert.Equal(CurrencyId.Chips, currencyId);
        PaymentIds.Add(paymentId);
        Payments.Add(amount);
        return Payment ?? Task.FromException<PlayerBalance>(new HttpRequestException("Nobody answers."));
    }

    /// <summary>
    /// The first call answers false and each later one true, because the counter is raised before
    /// it is compared.
    /// </summary>
    public Task<bool> RegisterPlayerInTournaments() => Task.FromResult(++Registrations > 1);

    public Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass) => throw new NotSupportedException();

    public Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId) => throw new NotSupportedException();

    /// <summary>
    /// Keeps all results but only the last payment id, and always accepts.
    /// </summary>
    public Task<bool> PostGameResult(GameResult gameResult, string? paymentId = null)
    {
        Results.Add(gameResult);
        ResultPaymentId = paymentId;
        return Task.FromResult(true);
    }

    /// <summary>
    /// Block is the only game on offer. MenuModelTests leans on this: 100 chips are enough for it,
    /// 99 are not, and Draw is not found.
    /// </summary>
    public List<BrindleGame> GetBrindleGames() => [new(BrindleGameId.Block, "", "", "", 100)];

    public IMutableProperty<float> WinnerGameScoreMultiplier() => _multiplier;

    public IMutableProperty<int> MainMenuOpenCounter() => throw new NotSupportedException();

    public IMutableProperty<bool> IsRequestedAuth() => throw new NotSupportedException();

    public IMutableProperty<BrindleGameId> LastPlayedGame() => throw new NotSupportedException();

    public void StartSession()
    {
    }

    public bool IsFirstSession() => true;

    public int GetSessionId() => 0;

    public Task<OperationResult> Execute(TournamentClass tournamentClass)
    {
        Refreshes++;
        return Task.FromResult(OperationResult.Success);
    }

    /// <summary>
    /// Keeps the name only; the arguments are dropped.
    /// </summary>
    public void LogRegularEvent(string eventName, Dictionary<string, object>? args = null) => Reports.Add(eventName);

    /// <summary>
    /// Answers true even for a name it has seen before, so repeated one-time events all appear in
    /// Reports.
    /// </summary>
    public bool LogOneTimeEvent(string eventName, Dictionary<string, object>? args = null)
    {
        Reports.Add(eventName);
        return true;
    }

    /// <summary>
    /// Builds the real handlers with event names that a test can look for in Reports. The handlers
    /// for game start, game end and round end share one prefs object, apart from the one that Model
    /// gives to the game itself.
    /// </summary>
    private GameReports Reporting(IGameRepository gameRepository)
    {
        var prefs = new BrindlePlayerPrefsRepository();
        return new(
            gameRepository,
            new GameStartHandlerFunction("game_start", prefs, this),
            new GameEndHandlerFunction("game_end", prefs, this, new DayTracker()),
            new LobbyGameStartHandlerFunction("lobby_game_start", this),
            new LobbyGameEndHandlerFunction("lobby_game_end", this),
            new RoundStartHandlerFunction("round_start", this),
            new RoundEndHandlerFunction("round_end", prefs, new Attribution(), this));
    }

    /// <summary>
    /// Swallows what the round end handler sends to its events repository, so that Reports holds
    /// only what went through the analytics manager.
    /// </summary>
    private sealed class Attribution : IEventsRepository
    {
        public void LogEvent(string eventName, Dictionary<string, object>? args)
        {
        }
    }
}
