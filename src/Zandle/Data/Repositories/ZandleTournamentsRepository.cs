/*
 * Connects the game's tournament screens to the tournaments service: it maps ids, states and
 * loading modes on the way in and maps the answers to domain entities on the way out. Most
 * asynchronous queries run through Read and some commands through Try, which log an exception and
 * let the caller go on with a failure value or with nothing. Saving statistics and getting the
 * tournament info are not wrapped, so their exceptions reach the caller. The sandbox switch and
 * the player's last position live in the local preferences, apart from the service.
 */
using System.Text.Json;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc />
public sealed class ZandleTournamentsRepository(
    IGamePreviewMapper gamePreviewMapper,
    IGamePropertyMapper gamePropertyMapper,
    ITournamentIdMapper tournamentIdMapper,
    ITournamentPlayerResultStateMapper resultStateMapper,
    IZandleTournamentMapper tournamentMapper,
    IZandleTournamentInfoMapper infoMapper,
    IZandleTournamentPlayerProfileMapper profileMapper,
    IZandleTournamentLeaderboardPlayerMapper leaderboardPlayerMapper,
    IZandleTournamentPlayerRewardMapper rewardMapper,
    IZandleTournamentPlayerResultRewardMapper resultRewardMapper,
    INimbalApplication nimbalApplication) : IZandleTournamentsRepository
{
    /// <summary>
    /// The game id under which SaveTournamentGameStatistics files its results, for the sandbox
    /// tournament too.
    /// </summary>
    private const string ClassicGameId = "classic";

    /// <summary>
    /// Static, so a save made through one instance also reaches handlers added through another.
    /// Handlers stay referenced until they are removed, even when the repository itself is gone.
    /// </summary>
    private static EventHandler? s_statisticsSaved;

    private readonly IAuthorizationService _authorizationService = nimbalApplication.GetAuthorizationService();
    private readonly ITournamentsService _tournamentsService = nimbalApplication.GetTournamentsService();
    private readonly NimbalDataSourceMapper _dataSourceMapper = new();

    /// <summary>
    /// Passes handlers straight to the service, so the sender they receive is whatever the service
    /// supplies, not this repository.
    /// </summary>
    public event EventHandler OnReceiveRewards
    {
        add => _tournamentsService.OnTournamentPlayerRewardsGranted += value;
        remove => _tournamentsService.OnTournamentPlayerRewardsGranted -= value;
    }

    public event EventHandler StatisticsSaved
    {
        add => s_statisticsSaved += value;
        remove => s_statisticsSaved -= value;
    }

    public bool IsSandboxTournamentEnabled
    {
        get => Preferences.GetBool(PrefsKeys.IsSandboxTournamentEnabled);
        set => Preferences.SetBool(PrefsKeys.IsSandboxTournamentEnabled, value);
    }

    /// <summary>
    /// Success with a null tournament means the service answered but no season can be shown; Error
    /// with null means the load or the mapping failed. Callers need the result code to tell the two
    /// apart.
    /// </summary>
    public Task<ZandleTournamentResult> GetAvailableTournament(LoadingMode loadingMode) => Read(
        async () =>
        {
            var id = tournamentIdMapper.Map(IsSandboxTournamentEnabled ? TournamentId.Sandbox : TournamentId.MonthlyClassic);
            var tournament = tournamentMapper.Map(await _tournamentsService.GetTournament(id, _dataSourceMapper.Map(loadingMode)));
            return new ZandleTournamentResult(
                OperationResult.Success, IsAvailable(tournament.ActiveSeason, loadingMode) ? tournament : null);
        },
        new(OperationResult.Error, null));

    /// <summary>
    /// Null has two meanings here: the service has no profile for this season, or the request
    /// failed and was logged.
    /// </summary>
    public Task<ZandleTournamentPlayerProfile?> GetTournamentPlayerProfile(
        string tournamentId, string seasonId, LoadingMode loadingMode) => Read(
        async () => await _tournamentsService.GetTournamentPlayerProfile(
            tournamentId, seasonId, _dataSourceMapper.Map(loadingMode)) is { } profile
            ? profileMapper.Map(profile)
            : null,
        null);

    public Task<ZandleTournamentLeaderboardResult> GetTournamentLeaderboard(
        ZandleTournamentLeaderboardProperties properties, LoadingMode loadingMode) => Read(
        async () =>
        {
            // Read inside the delegate, so a failure to get the user id also ends as an Error
            // result. The id serves twice: in the query, and below to find the player's own row.
            var userId = _authorizationService.GetClientUserId();
            var (tournamentId, seasonId, gameId, leaderboardId) = properties;
            var rows = await _tournamentsService.GetTournamentLeaderboard(
                new(tournamentId, seasonId, gameId, gamePropertyMapper.Map(leaderboardId), userId),
                _dataSourceMapper.Map(loadingMode));
            List<ZandleTournamentLeaderboardPlayer> players = [.. rows.Select(leaderboardPlayerMapper.Map)];
            // The own row is sought only among the rows returned. If the player is not among them,
            // Find gives the default value, while the result is still Success.
            return new ZandleTournamentLeaderboardResult(
                OperationResult.Success, new(leaderboardId, players, players.Find(row => row.Player.UserId == userId)));
        },
        new(OperationResult.Error, null));

    /// <summary>
    /// A failure gives an empty list, which looks the same to the caller as having no rewards in
    /// this state.
    /// </summary>
    public Task<List<ZandleTournamentPlayerReward>> GetTournamentPlayerRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode) => Read<List<ZandleTournamentPlayerReward>>(
        async () =>
        [
            .. (await _tournamentsService.GetTournamentPlayerRewards(resultStateMapper.Map(state), _dataSourceMapper.Map(loadingMode)))
                .Select(rewardMapper.Map),
        ],
        []);

    public Task<List<ZandleTournamentPlayerResultReward>> GetTournamentPlayerResultRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode) => Read<List<ZandleTournamentPlayerResultReward>>(
        async () =>
        [
            .. (await _tournamentsService.GetTournamentPlayerResultRewards(resultStateMapper.Map(state), _dataSourceMapper.Map(loadingMode)))
                .Select(resultRewardMapper.Map),
        ],
        []);

    public async Task SaveTournamentGameStatistics(string tournamentId, GameStatistics gameStatistics)
    {
        // An exception here goes to the caller and skips the event, so subscribers hear only of
        // statistics the service has accepted.
        await _tournamentsService.SaveTournamentGameStatistics(
            tournamentId, ClassicGameId, gamePreviewMapper.Map(gameStatistics));
        s_statisticsSaved?.Invoke(this, EventArgs.Empty);
    }

    public async Task AddTestPlayersToTournament(string tournamentId, int amount)
    {
        // The sandbox id is compared in its mapped form, since callers pass the service's id.
        // Another tournament is refused before the service is called.
        if (tournamentId != tournamentIdMapper.Map(TournamentId.Sandbox))
        {
            Log.PublicWarning($"Nobody is made up for '{tournamentId}': real players compete there.");
            return;
        }

        try
        {
            await _tournamentsService.AddTestPlayersToTournament(tournamentId, amount);
        }
        catch (Exception exception)
        {
            // The task still completes normally, so a caller cannot tell from it that no players
            // were added.
            Log.PublicWarning(exception);
        }
    }

    public void ProcessTournamentPlayerResults() => Try(_tournamentsService.ProcessTournamentPlayerResults);

    public void AcknowledgeTournamentPlayerResults(IReadOnlyCollection<ZandleTournamentPlayerResult> results) => Try(() =>
    {
        // The service takes one user with a list of seasons. Results (u1, s1), (u2, s1), (u1, s2)
        // become two calls: u1 with s1 and s2, then u2 with s1. An exception in the first call
        // ends the loop, so u2 is not acknowledged in that run; an empty collection makes no call.
        foreach (var player in results.GroupBy(static result => result.UserId))
        {
            _tournamentsService.AcknowledgeTournamentPlayerResults(
                player.Key, [.. player.Select(static result => result.TournamentSeasonId)]);
        }
    });

    /// <summary>
    /// Texts are requested in the language active at the time of the call, so a result kept across
    /// a language switch has to be fetched again.
    /// </summary>
    public ZandleTournamentInfo GetTournamentInfo(string tournamentId) => infoMapper.Map(
        _tournamentsService.GetTournamentInfo(tournamentId, LocalizationSystem.Instance.ActiveLocalization.LanguageCode));

    public TournamentPlayerLastPositionData GetTournamentPlayerLastPositionData()
    {
        try
        {
            // Missing and empty text both give Empty. Text that cannot be parsed is logged and
            // also gives Empty, and it stays stored until the next set.
            return Preferences.GetString(PrefsKeys.TournamentPlayerLastPositionData) is { Length: > 0 } json
                ? TournamentPlayerLastPositionData.FromJson(json)
                : TournamentPlayerLastPositionData.Empty;
        }
        catch (JsonException exception)
        {
            Log.PublicWarning(exception);
            return TournamentPlayerLastPositionData.Empty;
        }
    }

    public void SetTournamentPlayerLastPositionData(TournamentPlayerLastPositionData data) =>
        Preferences.SetString(PrefsKeys.TournamentPlayerLastPositionData, data.ToJson());

    /// <summary>The cloud says when a season is over. What this device knows of it may be older than that.</summary>
    private static bool IsAvailable(ZandleTournamentSeason? season, LoadingMode loadingMode) => season?.State switch
    {
        ZandleTournamentSeasonState.Announced => true,
        ZandleTournamentSeasonState.Running => loadingMode == LoadingMode.Remote || WallClock.UtcNow < season.EndDate,
        _ => false,
    };

    private static async Task<T> Read<T>(Func<Task<T>> read, T failure)
    {
        try
        {
            // The await has to stay inside the try. Returning the task directly would let failures
            // that occur after the first suspension escape the catch. Cancellation exceptions are
            // caught here as well.
            return await read();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return failure;
        }
    }

    private static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
        }
    }

    private static class PrefsKeys
    {
        public const string IsSandboxTournamentEnabled = "ks-zd-d-r-is-sandbox-tournament-enabled";
        public const string TournamentPlayerLastPositionData = "ks-zd-d-r-tournament-player-last-position-data";
    }
}
