/*
 * Lets a user join a tournament season and returns the player's local profile. Execute first pulls
 * whatever this device lacks, then requires the season to be running, and then either returns the
 * profile it already has or lets SeasonPlayers add the missing rows. The push to the cloud is
 * started but not awaited, so joining does not wait for its outcome. Failed pulls are only logged;
 * what counts is the local state after them.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Who joins which season.</summary>
public readonly record struct RegisterPlayerInTournamentUseCaseArgs(
    string UserId, string TournamentId, string TournamentSeasonId);

/// <summary>Makes sure that a user takes part in a running season.</summary>
public interface IRegisterPlayerInTournamentUseCase
    : IAsyncCommand<LocalTournamentPlayerProfile, RegisterPlayerInTournamentUseCaseArgs>;

/// <inheritdoc cref="IRegisterPlayerInTournamentUseCase"/>
public sealed class RegisterPlayerInTournamentUseCase(
    IDatabase database,
    IGamesRepository games,
    IGamesPropertiesRepository gamesProperties,
    ITournamentsSeasonsRepository seasons,
    ILocalTournamentsPlayersRepository localPlayers,
    ILocalTournamentsPlayersProfilesRepository localProfiles,
    ILocalTournamentsPlayersResultsRepository localResults,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics,
    IPullTournamentPlayerProfileUseCase pullProfile,
    IPushTournamentSeasonStatisticsUseCase pushSeason,
    IPullTournamentPlayerResultsUseCase pullResults,
    IPullTournamentSeasonUseCase pullSeason)
    : IRegisterPlayerInTournamentUseCase
{
    private readonly SeasonPlayers _seasonPlayers =
        new(database, games, gamesProperties, localPlayers, localResults, localStatistics);

    public async Task<LocalTournamentPlayerProfile> Execute(RegisterPlayerInTournamentUseCaseArgs args)
    {
        var (userId, tournamentId, seasonId) = args;
        // Comes before the checks below, because the pulls may bring the season, the player or the
        // result. If they fail, a season known here as running can still be joined.
        await PullWhatIsMissing(args);
        if (!IsRunning(seasonId))
            throw new InvalidOperationException($"no active tournament season with id {seasonId}!");

        var profile = GetProfile(args);
        // Profile and result must both be there. With a profile but no result, the code goes on to
        // Add, which leaves existing rows alone and makes the missing ones.
        if (profile is { } known && HasResult(args))
        {
            // The mark stays when the cloud refused or could not be asked: other players would never meet this one.
            if (known.LocalTournamentPlayer.IsDirty)
                pushSeason.Execute(new(userId, tournamentId, seasonId)).Forget();
            return known;
        }

        _seasonPlayers.Add(
            userId, tournamentId, seasonId, createdAt: UnixTime.GetUnixTimestamp(), property => new PropertyValue(property.Type));
        pushSeason.Execute(new(userId, tournamentId, seasonId)).Forget();
        // Read again so that the caller gets what is stored, which may include older rows that Add
        // left alone.
        return GetProfile(args) ?? throw new InvalidOperationException("Unexpected behavior exception!");
    }

    /// <summary>
    /// Takes a pull that has already started and drops its bool: false and an exception both let
    /// the other pulls and Execute carry on.
    /// </summary>
    private static async Task TryPull(Task<bool> pull)
    {
        try
        {
            await pull;
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning(exception);
        }
    }

    /// <summary>
    /// Each check adds its own pull, and the pulls overlap instead of waiting for one another. For
    /// a known player without a result in a running season the list holds one task; with nothing
    /// missing it is empty and WhenAll completes at once.
    /// </summary>
    private async Task PullWhatIsMissing(RegisterPlayerInTournamentUseCaseArgs args)
    {
        var (userId, tournamentId, seasonId) = args;
        List<Task> pulls = [];
        if (!localPlayers.Contains(tournamentId, seasonId, userId))
            pulls.Add(TryPull(PullProfile(args)));
        if (!HasResult(args))
            pulls.Add(TryPull(pullResults.Execute(new(userId, seasonId, EncryptWithToken: true))));
        if (!IsRunning(seasonId))
            pulls.Add(TryPull(pullSeason.Execute(new(seasonId))));
        await Task.WhenAll(pulls);
    }

    private Task<bool> PullProfile(RegisterPlayerInTournamentUseCaseArgs args) =>
        pullProfile.Execute(new(args.UserId, args.TournamentId, args.TournamentSeasonId, EncryptWithToken: true));

    /// <summary>
    /// A season unknown to this device gives null and so counts as not running.
    /// </summary>
    private bool IsRunning(string seasonId) =>
        seasons.GetTournamentSeason(seasonId) is { State: TournamentSeasonState.Running };

    private bool HasResult(RegisterPlayerInTournamentUseCaseArgs args) =>
        localResults.GetLocalTournamentPlayerResult(args.UserId, args.TournamentId, args.TournamentSeasonId) is not null;

    private LocalTournamentPlayerProfile? GetProfile(RegisterPlayerInTournamentUseCaseArgs args) =>
        localProfiles.GetLocalTournamentPlayerProfile(args.TournamentId, args.TournamentSeasonId, args.UserId);
}
