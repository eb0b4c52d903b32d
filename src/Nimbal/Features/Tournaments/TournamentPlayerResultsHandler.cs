/*
 * Turns the player's pending results of completed seasons into rewards, in a background run. A run
 * refreshes results and seasons from the cloud, reads the pending ones locally, looks up the
 * player's place on the leaderboards of each tournament, and passes processed results and earned
 * rewards to the grant use case together. The event follows once that has succeeded. A busy flag
 * spans the run; it is reported to callers but not checked here, so they must ask before starting
 * another run.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Domain.Tournaments;

namespace Kestrova.Nimbal.Features.Tournaments;

/// <summary>Finds the player's places in seasons that have ended, and grants what those places win.</summary>
public interface ITournamentPlayerResultsHandler
{
    /// <summary>
    /// Raised after a grant has succeeded, even when the processed results won no reward.
    /// </summary>
    event EventHandler OnTournamentPlayerRewardsGranted;

    bool IsProcessingPlayerTournamentsResults();

    /// <summary>Starts a run that nobody waits for.</summary>
    void HandlePlayerTournamentsResults();
}

/// <inheritdoc cref="ITournamentPlayerResultsHandler"/>
public sealed class TournamentPlayerResultsHandler(
    IClientGateway clientGateway,
    IGrantTournamentRewardsUseCase grantRewards,
    IPullTournamentSeasonUseCase pullSeason,
    IGetTournamentLeaderboardPlayersUseCase getLeaderboardPlayers,
    IPullTournamentPlayerResultsUseCase pullResults,
    IGamesPropertiesRepository gamesProperties,
    ITournamentsSeasonsRepository seasons,
    ITournamentsLeaderboardsRepository leaderboards,
    ITournamentsRewardsRepository rewards,
    ILocalTournamentsPlayersResultsRepository localResults)
    : ITournamentPlayerResultsHandler
{
    /// <summary>
    /// True from the start of a run until its finally block, whether the run ends well or not.
    /// </summary>
    private bool _isProcessing;

    public event EventHandler? OnTournamentPlayerRewardsGranted;

    public bool IsProcessingPlayerTournamentsResults() => _isProcessing;

    /// <summary>
    /// Run goes on synchronously until its first unfinished await, so the busy flag is set before
    /// control returns to the caller.
    /// </summary>
    public void HandlePlayerTournamentsResults() => Run().Forget();

    private async Task Run()
    {
        _isProcessing = true;
        try
        {
            // The user id is read once and passed down, so the whole run works for one player even
            // if another signs in meanwhile.
            await Process(clientGateway.GetUserId());
        }
        catch (Exception exception)
        {
            // Nobody awaits the run, so its failures end here in the log instead of reaching a
            // caller.
            NBLog.LogError(exception);
        }
        finally
        {
            _isProcessing = false;
        }
    }

    private async Task Process(string clientId)
    {
        // All of them, for another device of the player may have been granted the rewards already.
        await TryPull(() => pullResults.Execute(new(clientId, EncryptWithToken: true)));
        // The seasons are pulled before the query below because that query filters by season
        // state: a season that has ended counts once its local row says Completed. The ids are
        // read inside the delegate, after the results pull, so a failure in reading them is caught
        // as well.
        await TryPull(() => Task.WhenAll(seasons.GetTournamentSeasonIds(clientId, TournamentPlayerResultState.Pending)
            .Select(seasonId => pullSeason.Execute(new(seasonId)))));

        // Whatever the two pulls achieved, the run goes on with what is stored locally.
        var pending = localResults.GetLocalTournamentPlayerResults(
            clientId, TournamentPlayerResultState.Pending, TournamentSeasonState.Completed);
        if (pending.Count == 0)
        {
            NBLog.LogPublicMessage("TournamentPlayerResultsHandler: no results to handle.");
            return;
        }

        // Loaded once for all pending results; each result then picks its leaderboards by
        // tournament id.
        var places = new SeasonPlaces(
            leaderboards.GetTournamentLeaderboards(clientId, TournamentPlayerResultState.Pending, TournamentSeasonState.Completed),
            rewards.GetTournamentRewards(clientId, TournamentPlayerResultState.Pending, TournamentSeasonState.Completed));
        List<TournamentPlayerResult> processed = [];
        List<TournamentPlayerReward> earned = [];
        foreach (var (result, _, _) in pending)
        {
            // Null means the places could not be found out, and the result stays Pending for a
            // later run. An empty list means no prize was won, and the result still counts as
            // processed. Of three results where the second fails, the first and third are granted.
            if (await TryCollectTournamentRewards(clientId, result, places) is not { } collected)
                continue;
            earned.AddRange(collected);
            processed.Add(result with
            {
                State = TournamentPlayerResultState.Processed,
                UpdatedAt = UnixTime.GetUnixTimestamp(),
            });
        }

        if (processed.Count == 0)
        {
            NBLog.LogPublicWarning("TournamentPlayerResultsHandler: finish with zero results!");
            return;
        }

        // Results and rewards go in one call. If it throws, the event below is not raised and Run
        // logs the error.
        await grantRewards.Execute(new(clientId, processed, earned));
        OnTournamentPlayerRewardsGranted?.Invoke(this, EventArgs.Empty);
    }

    private static async Task TryPull(Func<Task> pull)
    {
        // A failed pull becomes a warning, so being offline does not stop the run.
        try
        {
            await pull();
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning(exception);
        }
    }

    /// <summary>What the places of one season won; none when they could not be found out, and the result waits on.</summary>
    private async Task<List<TournamentPlayerReward>?> TryCollectTournamentRewards(
        string clientId, TournamentPlayerResult result, SeasonPlaces places)
    {
        try
        {
            // Rewards gather in a list that is dropped when a later leaderboard throws, so a
            // season is granted whole or not at all in this run.
            List<TournamentPlayerReward> earned = [];
            foreach (var leaderboard in places.Leaderboards.Where(leaderboard => leaderboard.TournamentId == result.TournamentId))
                earned.AddRange(await GetEarnedLeaderboardRewards(clientId, result.TournamentSeasonId, leaderboard, places));
            return earned;
        }
        catch (Exception exception)
        {
            NBLog.LogError(exception);
            NBLog.LogPublicWarning(
                $"TournamentPlayerResultsHandler: can not process results for {result.TournamentId}-{result.TournamentSeasonId}!");
            return null;
        }
    }

    private async Task<IEnumerable<TournamentPlayerReward>> GetEarnedLeaderboardRewards(
        string clientId, string seasonId, TournamentLeaderboard leaderboard, SeasonPlaces places)
    {
        // An unknown property throws, which TryCollectTournamentRewards turns into a result that
        // waits.
        var property = gamesProperties.GetGameProperty(leaderboard.GamePropertyId)
            ?? throw new GamePropertyNotDefinedException(leaderboard.GamePropertyId);
        var players = await getLeaderboardPlayers.Execute(new(
            new(clientId, leaderboard.TournamentId, seasonId, leaderboard.GameId, leaderboard.GamePropertyId),
            property,
            DataSource.Remote));
        var position = players.FirstOrDefault(player => player.TournamentPlayer.Player.UserId == clientId).Position;
        return places.GetRewards(leaderboard, position).Select(reward => new TournamentPlayerReward(
            clientId,
            reward.TournamentId,
            seasonId,
            reward.GameId,
            reward.GamePropertyId,
            position,
            reward.Reward,
            UnixTime.GetUnixTimestamp()));
    }

    /// <summary>What the configuration gives for the places of the leaderboards at hand.</summary>
    private sealed record SeasonPlaces(
        IReadOnlyList<TournamentLeaderboard> Leaderboards, IReadOnlyList<TournamentReward> Rewards)
    {
        /// <summary>
        /// A place that lies in several ranges wins the reward of each: with ranges 1 to 3 and 1 to
        /// 10, place 2 gets both.
        /// </summary>
        public IEnumerable<TournamentReward> GetRewards(TournamentLeaderboard leaderboard, int position) =>
            Rewards.Where(reward => reward.PlaceRange.IncludePosition(position)
                && (reward.TournamentId, reward.GameId, reward.GamePropertyId)
                == (leaderboard.TournamentId, leaderboard.GameId, leaderboard.GamePropertyId));
    }
}
