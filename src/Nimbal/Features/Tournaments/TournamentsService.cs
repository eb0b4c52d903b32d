/*
 * Serves tournaments, seasons, rewards, profiles and leaderboards to the game. Most reads follow
 * one path: work out the user, pull from the cloud when the source is Remote, then answer from the
 * local repositories. Registering, saving statistics and adding test players first look for the
 * running season, which may need a pull of its own. Statistics and acknowledged results are
 * written locally and then pushed without waiting. Rewards for finished seasons are left to the
 * results handler, which this service starts at limited intervals and whose event it passes on.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Domain.Tournaments;

namespace Kestrova.Nimbal.Features.Tournaments;

/// <summary>Decides what comes from the cloud first; the use cases do the work.</summary>
public sealed class TournamentsService(
    IDatabase database,
    IClientGateway clientGateway,
    IPullTournamentScheduleUseCase pullSchedule,
    IRegisterPlayerInTournamentUseCase registerPlayer,
    IApplyTournamentGameStatisticsUseCase applyStatistics,
    IGetTournamentLeaderboardPlayersUseCase getLeaderboardPlayers,
    IPullLastTournamentSeasonUseCase pullLastSeason,
    IPushTournamentSeasonStatisticsUseCase pushSeasonStatistics,
    IPullTournamentPlayerProfileUseCase pullProfile,
    IPullTournamentPlayerResultsUseCase pullResults,
    ISaveTournamentPlayerResultsUseCase saveResults,
    IPushTournamentPlayerResultsUseCase pushResults,
    IAddTestPlayersToTournamentUseCase addTestPlayers,
    IPullTournamentPlayerRewardsUseCase pullRewards,
    IGamesPropertiesRepository gamesProperties,
    ITournamentsRepository tournaments,
    ITournamentsRewardsRepository rewards,
    ITournamentsSeasonsRepository seasons,
    ILocalTournamentsPlayersProfilesRepository localProfiles,
    ILocalTournamentsPlayersResultsRepository localResults,
    ILocalTournamentsPlayersRewardsRepository localRewards,
    ITournamentsPlayersResultRewardsRepository resultRewards,
    ITournamentPlayerResultsHandler resultsHandler)
    : ITournamentsService
{
    private const string DefaultLanguage = "en";

    /// <summary>
    /// Least time between two runs of the results handler, unless a season may have ended in the
    /// meantime.
    /// </summary>
    private static readonly TimeSpan s_processTournamentPlayerResultsTimerDuration = TimeSpan.FromMinutes(10);

    /// <summary>
    /// Null until the first run has been started. It lives in memory, so a new service instance
    /// counts as due at once.
    /// </summary>
    private DateTime? _lastProcessingTournamentResultsTime;

    /// <summary>
    /// Subscribers are attached to the handler itself, so the sender they receive is the handler
    /// and not this service.
    /// </summary>
    public event EventHandler OnTournamentPlayerRewardsGranted
    {
        add => resultsHandler.OnTournamentPlayerRewardsGranted += value;
        remove => resultsHandler.OnTournamentPlayerRewardsGranted -= value;
    }

    public async Task<Tournament> GetTournament(string tournamentId, DataSource dataSource)
    {
        CheckTournament(tournamentId);
        // Both pulls run side by side and must both succeed; a failure reaches the caller rather
        // than falling back to the stored tournament.
        if (dataSource == DataSource.Remote)
            await Task.WhenAll(pullSchedule.Execute(new(tournamentId)), pullLastSeason.Execute(new(tournamentId)));
        return tournaments.GetTournament(tournamentId) ?? throw Unexpected();
    }

    public TournamentInfo GetTournamentInfo(string tournamentId, string? language)
    {
        CheckTournament(tournamentId);
        // Lowercased without regard to the device's culture, so "DE" looks up "de". There is no
        // fallback to the default language when a given one has no entry: the line below throws.
        var key = string.IsNullOrEmpty(language) ? DefaultLanguage : language.ToLowerInvariant();
        return tournaments.GetTournamentInfo(tournamentId, key) ?? throw Unexpected();
    }

    public IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId) =>
        rewards.GetTournamentRewards(tournamentId);

    public IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId, string gameId, string gamePropertyId) =>
        rewards.GetTournamentRewards(tournamentId, gameId, gamePropertyId);

    public async Task<IReadOnlyList<TournamentPlayerReward>> GetTournamentPlayerRewards(DataSource dataSource, string? userId)
    {
        var user = GetUserId(userId);
        if (dataSource == DataSource.Remote)
            await pullRewards.Execute(new(user, EncryptWithToken: true));
        return [.. localRewards.GetLocalTournamentPlayerRewards(user).Select(row => row.Reward)];
    }

    public async Task<IReadOnlyList<TournamentPlayerReward>> GetTournamentPlayerRewards(
        TournamentPlayerResultState state, DataSource dataSource, string? userId)
    {
        var user = GetUserId(userId);
        // Results are pulled along with the rewards because the state to filter by is that of a
        // result.
        await PullResultsAndRewards(user, dataSource);
        return [.. localRewards.GetLocalTournamentPlayerRewards(user, state).Select(row => row.Reward)];
    }

    public async Task<IReadOnlyList<TournamentPlayerResultReward>> GetTournamentPlayerResultRewards(
        TournamentPlayerResultState state, DataSource dataSource, string? userId)
    {
        var user = GetUserId(userId);
        await PullResultsAndRewards(user, dataSource);
        return resultRewards.GetTournamentPlayerResultRewards(user, state);
    }

    public async Task<TournamentPlayerProfile?> GetTournamentPlayerProfile(
        string tournamentId, string seasonId, DataSource dataSource, string? userId)
    {
        var user = GetUserId(userId);
        if (dataSource == DataSource.Remote)
            await pullProfile.Execute(new(user, tournamentId, seasonId, EncryptWithToken: user == clientGateway.GetUserId()));
        // Null when no local row exists, which can still be so after a pull.
        if (localProfiles.GetLocalTournamentPlayerProfile(tournamentId, seasonId, user) is not { } profile)
            return null;

        var statistics = profile.UserGameStatistics.Select(row => row.TournamentPlayerGameStatisticsItem.StatisticsItem);
        return new(profile.TournamentPlayer, [.. statistics]);
    }

    public async Task<IReadOnlyList<TournamentLeaderboardPlayer>> GetTournamentLeaderboard(
        GetTournamentLeaderboardArgs args, DataSource dataSource)
    {
        // The property must be known locally; otherwise this throws before the leaderboard is
        // asked for.
        var property = gamesProperties.GetGameProperty(args.GamePropertyId)
            ?? throw new GamePropertyNotDefinedException(args.GamePropertyId);
        return await getLeaderboardPlayers.Execute(new(
            new(GetUserId(args.UserId), args.TournamentId, args.SeasonId, args.GameId, args.GamePropertyId),
            property,
            dataSource));
    }

    public async Task RegisterPlayerInTournament(string tournamentId)
    {
        var userId = clientGateway.GetUserId();
        // Without a running season nothing is registered and no error is raised.
        if (await FindRunningSeason(tournamentId) is { } season)
            await registerPlayer.Execute(new(userId, tournamentId, season.Id));
    }

    public async Task SaveTournamentGameStatistics(
        string tournamentId, string gameId, IReadOnlyList<GamePropertyValue> gameStatistics)
    {
        // The summary is kept up by this method itself, from the statistics of the single games,
        // so it is refused as a game of its own.
        if (gameId == GameId.Summary)
            throw new GamesSummaryEditException();

        var userId = clientGateway.GetUserId();
        if (await FindRunningSeason(tournamentId) is not { } season)
        {
            NBLog.LogPublicWarning("SaveTournamentGameStatistics: running season is not exists!");
            return;
        }

        // Registration comes before the statistics, so that the player is entered in the season
        // they are applied to.
        await registerPlayer.Execute(new(userId, tournamentId, season.Id));
        // The player can change during the awaits above. The check stops a score from being stored
        // for the one who was there at the start.
        if (clientGateway.GetUserId() != userId)
            throw new InvalidOperationException("The player has changed meanwhile: the game reports again when they go on with it.");

        // The same values go to the game and to the summary in one transaction, so that one is not
        // stored without the other.
        database.InTransaction(() =>
        {
            applyStatistics.Execute(new(userId, tournamentId, season.Id, gameId, gameStatistics));
            applyStatistics.Execute(new(userId, tournamentId, season.Id, GameId.Summary, gameStatistics));
        });

        // Nobody waits for it: the game takes the score as unsent until this ends, and one that closes meanwhile would send it again.
        pushSeasonStatistics.Execute(new(userId, tournamentId, season.Id)).Forget();
    }

    public void ProcessTournamentPlayerResults()
    {
        if (resultsHandler.IsProcessingPlayerTournamentsResults())
        {
            NBLog.LogMessage("TournamentsService: already processing results.");
            return;
        }

        var containsPotentiallyCompletedSeason = seasons.ContainsPotentiallyCompletedSeason(clientGateway.GetUserId());
        // More than ten minutes must have passed. After a run four minutes ago, a new one starts
        // if a season may have ended; without such a season the call is skipped. After eleven
        // minutes it starts either way.
        var isTimerExpired = _lastProcessingTournamentResultsTime is not { } last
            || WallClock.UtcNow - last > s_processTournamentPlayerResultsTimerDuration;
        if (!isTimerExpired && !containsPotentiallyCompletedSeason)
        {
            NBLog.LogPublicMessage(
                "TournamentsService: can't handle player tournaments results "
                + $"isTimerExpired({isTimerExpired}), containsPotentiallyCompletedSeason({containsPotentiallyCompletedSeason});");
            return;
        }

        // Stamped before the run starts and whatever its outcome, so a failed run also waits out
        // the interval unless a season may have ended.
        _lastProcessingTournamentResultsTime = WallClock.UtcNow;
        resultsHandler.HandlePlayerTournamentsResults();
    }

    public void AcknowledgeTournamentPlayerResults(string? userId, IReadOnlyCollection<string>? seasonIds)
    {
        var user = GetUserId(userId);
        var now = UnixTime.GetUnixTimestamp();
        // Processed results alone move on to Confirmed; pending ones are left for the handler.
        // Null season ids take every season, while an empty collection matches none.
        var confirmed = localResults.GetLocalTournamentPlayerResults(user, TournamentPlayerResultState.Processed)
            .Where(row => seasonIds is null || seasonIds.Contains(row.Result.TournamentSeasonId))
            .Select(row => row.Result with { State = TournamentPlayerResultState.Confirmed, UpdatedAt = now });
        // Saved locally before the push starts, so the push finds the confirmed state.
        saveResults.Execute(new([.. confirmed], EncryptWithToken: true));
        pushResults.Execute(new(user, InvalidateCreatedAt: false)).Forget();
    }

    public async Task AddTestPlayersToTournament(string tournamentId, int amount)
    {
        if (await FindRunningSeason(tournamentId) is { } season)
            await addTestPlayers.Execute(new(tournamentId, season.Id, amount));
    }

    private static InvalidOperationException Unexpected() => new("Unexpected behavior!");

    private string GetUserId(string? userId) => string.IsNullOrEmpty(userId) ? clientGateway.GetUserId() : userId;

    /// <summary>
    /// Looks in the local database and does not ask the cloud, so a tournament must be stored
    /// before it can be requested.
    /// </summary>
    private void CheckTournament(string tournamentId)
    {
        if (!tournaments.Contains(tournamentId))
            throw new ArgumentException($"Requested tournament '{tournamentId}' is not present in database.");
    }

    private async Task PullResultsAndRewards(string userId, DataSource dataSource)
    {
        if (dataSource == DataSource.Remote)
            await Task.WhenAll(pullRewards.Execute(new(userId, EncryptWithToken: true)), pullResults.Execute(new(userId, EncryptWithToken: userId == clientGateway.GetUserId())));
    }

    /// <summary>The season in which a game counts: the known one as long as it lasts, so that nobody waits for the cloud.</summary>
    /// <exception cref="AggregateException">A new season is due, but the cloud did not tell which: what was played must be told again.</exception>
    private async Task<TournamentSeason?> FindRunningSeason(string tournamentId)
    {
        // With an end date of 1000, the known season is returned at 999 without a pull; at 1000
        // the cloud is asked for the next one.
        if (FindKnownSeason() is { } known && UnixTime.GetUnixTimestamp() < known.EndDate)
            return known;

        await pullLastSeason.Execute(new(tournamentId));
        // Reads the repository again to see what the pull stored. Null means that no season is
        // running.
        return FindKnownSeason();

        TournamentSeason? FindKnownSeason() => seasons.GetTournamentSeason(tournamentId, [TournamentSeasonState.Running]);
    }
}
