/*
 * Builds a leaderboard from local rows, which a remote source refreshes first. Execute looks up
 * the leaderboard, pulls the season and the user's profile if asked to, and derives from them the
 * group time that selects the rows. With a remote source it then pulls the profiles of that group,
 * and Rank sorts what the local statistics hold. The order matters: the group can't be asked for
 * before the user's own join time is known locally.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Tournaments;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose group of which leaderboard is ranked, by which property, and from where.</summary>
public readonly record struct GetTournamentLeaderboardPlayersUseCaseArgs(
    TournamentLeaderboardSettings TournamentLeaderboardSettings, GameProperty LeaderboardGameProperty, DataSource DataSource);

/// <summary>Ranks the players who joined a season around the same time as a user, who is always among them.</summary>
public interface IGetTournamentLeaderboardPlayersUseCase
    : IAsyncCommand<IReadOnlyList<TournamentLeaderboardPlayer>, GetTournamentLeaderboardPlayersUseCaseArgs>;

/// <inheritdoc cref="IGetTournamentLeaderboardPlayersUseCase"/>
public sealed class GetTournamentLeaderboardPlayersUseCase(
    IDatabase database,
    IClientGateway clientGateway,
    ITournamentsSeasonsRepository seasons,
    ITournamentsLeaderboardsRepository leaderboards,
    ILocalTournamentsPlayersGamesStatisticsResultsRepository statisticsResults,
    ILocalTournamentsPlayersProfilesRepository localProfiles,
    IRemoteTournamentsPlayersProfilesRepository remoteProfiles,
    IPullTournamentSeasonUseCase pullSeason,
    IPullTournamentPlayerProfileUseCase pullProfile,
    ISaveRemoteTournamentPlayerProfileUseCase saveRemoteProfile)
    : IGetTournamentLeaderboardPlayersUseCase
{
    public async Task<IReadOnlyList<TournamentLeaderboardPlayer>> Execute(GetTournamentLeaderboardPlayersUseCaseArgs args)
    {
        var (settings, property, source) = args;
        var (userId, tournamentId, seasonId, gameId, propertyId) = settings;
        var clientId = clientGateway.GetUserId();
        // Looked up before any pull, so an unknown leaderboard fails without touching the cloud.
        var leaderboard = leaderboards.GetTournamentLeaderboard(tournamentId, gameId, propertyId)
            ?? throw new InvalidOperationException(
                $"There are no tournament leaderboard with tournament_id '{tournamentId}' and game_id '{gameId}' and game_property_id '{propertyId}'");
        // Has to finish before the season and profile are read below. Its outcome isn't checked
        // here: a season that is still missing throws, while a missing profile means the user is
        // not registered.
        if (source == DataSource.Remote)
            await PullTournamentData(settings, clientId);

        var season = seasons.GetTournamentSeason(seasonId) ?? throw new InvalidOperationException(
            $"There are no tournament season with tournament_id '{tournamentId}' and season_id '{seasonId}'");
        var profile = localProfiles.GetLocalTournamentPlayerProfile(tournamentId, seasonId, userId);
        // The group is found by the user's join time less the season's offset: a join at 5000 with
        // an offset of 600 gives 4400. Without a profile the group time is 0.
        var groupTime = profile is { } joined ? joined.TournamentPlayer.JoinedAt - season.GroupTimeOffset : 0;
        var resultSettings = new TournamentLeaderboardResultSettings(
            settings, property, leaderboard.SortingOrder, leaderboard.Size, groupTime);
        // Runs second because the query needs the group time and the leaderboard's size and order,
        // all of which resultSettings now carries.
        if (source == DataSource.Remote)
            await PullGroup(resultSettings, clientId);

        return Rank(resultSettings, isRegistered: profile is not null);
    }

    private async Task PullTournamentData(TournamentLeaderboardSettings settings, string clientId)
    {
        var (userId, tournamentId, seasonId, _, _) = settings;
        // The two pulls don't depend on each other and run side by side. A season already stored
        // is not fetched again, but the profile is pulled each time. If either throws, nothing is
        // ranked.
        await Task.WhenAll(
            seasons.Contains(seasonId) ? Task.CompletedTask : pullSeason.Execute(new(seasonId)),
            pullProfile.Execute(new(userId, tournamentId, seasonId, EncryptWithToken: userId == clientId)));
    }

    private async Task PullGroup(TournamentLeaderboardResultSettings settings, string clientId)
    {
        var profiles = await remoteProfiles.GetRemoteTournamentPlayersProfiles(settings);
        // The download is awaited before the transaction opens, so it isn't held open during
        // network traffic and the profiles are saved together.
        database.InTransaction(() =>
        {
            // Only the profile of the player signed in on this device gets a token; those of the
            // rivals are saved without one.
            foreach (var profile in profiles.Where(profile => !profile.IsDirty))
                saveRemoteProfile.Execute(new(profile, EncryptWithToken: profile.UserId == clientId));
        });
    }

    private List<TournamentLeaderboardPlayer> Rank(TournamentLeaderboardResultSettings settings, bool isRegistered)
    {
        var userId = settings.TournamentLeaderboardSettings.UserId;
        var rows = statisticsResults.GetLocalTournamentPlayersGameStatisticsResults(settings).ToList();
        // The query may leave out a registered user, whose own row is then fetched separately and
        // added before sorting. For an unregistered user nothing is added, so a missing row is no
        // error.
        if (isRegistered && !rows.Exists(row => row.UserId == userId))
            rows.Add(GetOwnRow(settings.TournamentLeaderboardSettings));

        var byScore = Comparer<PropertyValue>.Create((a, b) =>
            settings.SortingOrder == SortingOrder.Desc ? b.CompareTo(a) : a.CompareTo(b));
        // Among equal scores the user comes first, because false sorts before true; other ties
        // keep the order of the query. Places are positions in this list and are never shared:
        // descending scores of 50, 40 and 40, the last being the user's, give the user place 2 and
        // the other 40 place 3.
        return [.. rows
            .OrderBy(row => row.GamePropertyValue.PropertyValue, byScore)
            .ThenBy(row => row.UserId != userId)
            .Select((row, index) => new TournamentLeaderboardPlayer(row.Player, row.GamePropertyValue, index + 1))];
    }

    private LocalTournamentPlayerGameStatisticsResult GetOwnRow(TournamentLeaderboardSettings settings) =>
        statisticsResults.GetLocalTournamentPlayerGameStatisticsResult(settings) ?? throw new InvalidOperationException(
            $"There are no tournament player game statistics item with game_id '{settings.GameId}' and game_property_id '{settings.GamePropertyId}'");
}
