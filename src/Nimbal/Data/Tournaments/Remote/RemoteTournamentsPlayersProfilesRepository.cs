/*
 * Reads and writes the documents of players who joined a season, each found under an id made from
 * the user and the season. Both reads start at CreateQuery and end in Read, which rebuilds the
 * profile and picks out just the statistics asked for. A create or update pairs a draft from
 * SeasonResultDrafts with one from SeasonPlayerDrafts in a single write, while a deletion sends
 * one small flagging draft per season. No results are kept between calls, so each read queries the
 * cloud storage again.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Remote;

/// <summary>A season's player as the cloud has them; dirty when the server has not confirmed it.</summary>
public readonly record struct RemoteTournamentPlayerProfile(TournamentPlayerProfile TournamentPlayerProfile, bool IsDirty)
{
    /// <summary>
    /// Read fills this from the same document as the profile; an instance built without it carries
    /// the default revision.
    /// </summary>
    public DocumentRevision Revision { get; init; }

    /// <summary>
    /// False when the document has no such field. Neither read filters on it, so a caller that
    /// wants present players has to look at it.
    /// </summary>
    public bool IsDeleted { get; init; }

    public string UserId => TournamentPlayerProfile.TournamentPlayer.Player.UserId;
}

/// <summary>Who is wanted, with which of their statistics.</summary>
public readonly record struct GetRemoteTournamentPlayerProfileArgs(
    string UserId,
    string TournamentId,
    string SeasonId,
    IReadOnlyList<string> Games,
    IReadOnlyList<GameProperty> GameProperties);

/// <summary>The players of the seasons.</summary>
public interface IRemoteTournamentsPlayersProfilesRepository
{
    /// <summary>The group of a leaderboard in the order of joining, each with the one statistic that is ranked.</summary>
    Task<IReadOnlyList<RemoteTournamentPlayerProfile>> GetRemoteTournamentPlayersProfiles(
        TournamentLeaderboardResultSettings settings);

    /// <summary>
    /// Gives null when there is no document for this user and season.
    /// </summary>
    Task<RemoteTournamentPlayerProfile?> GetRemoteTournamentPlayerProfile(GetRemoteTournamentPlayerProfileArgs args);

    /// <summary>Writes both or neither; the server's clock gives the time of joining when it is invalidated.</summary>
    Task CreateOrUpdateRemoteTournamentPlayerProfile(
        TournamentPlayerProfile profile, TournamentPlayerResult result, bool invalidateJoinedAt);

    /// <summary>Marks a player deleted in these seasons; the documents themselves stay.</summary>
    Task DeleteRemoteTournamentPlayer(string userId, IReadOnlyList<string> seasonIds);
}

/// <inheritdoc cref="IRemoteTournamentsPlayersProfilesRepository"/>
public sealed class RemoteTournamentsPlayersProfilesRepository(
    ICloudStorage cloudStorage,
    IPropertyValueToDocumentValueSerializer propertyValueSerializer,
    IMapper<UserGameStatisticsItemMapperArgs, UserGameStatisticsItem> statisticsItemMapper)
    : IRemoteTournamentsPlayersProfilesRepository
{
    private readonly SeasonPlayerDrafts _drafts = new(cloudStorage, propertyValueSerializer);

    public async Task<IReadOnlyList<RemoteTournamentPlayerProfile>> GetRemoteTournamentPlayersProfiles(
        TournamentLeaderboardResultSettings settings)
    {
        // The user id and the property id are dropped: the group depends on season and join time
        // alone, and the full GameProperty comes from the settings. SortingOrder plays no part
        // either, since the list comes back in joining order.
        var (_, tournamentId, seasonId, gameId, _) = settings.TournamentLeaderboardSettings;
        // Ordering by join time before the limit makes the limit cut off the latest joiners. With
        // a group time of 1000 and a limit of 3, players who joined at 900, 1000, 1100, 1200 and
        // 1300 give those of 1000, 1100 and 1200.
        var documents = await CreateQuery()
            .WhereEqualTo(TournamentsSeasonsPlayersScheme.SeasonId, seasonId)
            .WhereGreaterThanOrEqualTo(
                TournamentsSeasonsPlayersScheme.JoinedAt, FirebaseCloudTime.ToCloudTimestamp(settings.GroupTime))
            .OrderBy(TournamentsSeasonsPlayersScheme.JoinedAt)
            .Limit(settings.Limit)
            .Execute();
        // One game and one property give at most one statistic per player. A player who lacks it
        // stays in the list with no statistics.
        return [.. documents.Select(document => Read(document, tournamentId, seasonId, [gameId], [settings.GameProperty]))];
    }

    public async Task<RemoteTournamentPlayerProfile?> GetRemoteTournamentPlayerProfile(GetRemoteTournamentPlayerProfileArgs args)
    {
        // The id already holds user and season, so no field filter is needed.
        var document = await CreateQuery()
            .DocumentQuery(TournamentsSeasonsPlayersScheme.GetDocumentId(args.UserId, args.SeasonId))
            .Execute();
        return document is null
            ? null
            : Read(document, args.TournamentId, args.SeasonId, args.Games, args.GameProperties);
    }

    /// <summary>
    /// The one flag governs both documents: when set, the result's CreatedAt and the player's
    /// JoinedAt get the server's time, and otherwise neither field is in the drafts.
    /// </summary>
    public async Task CreateOrUpdateRemoteTournamentPlayerProfile(
        TournamentPlayerProfile profile, TournamentPlayerResult result, bool invalidateJoinedAt) =>
        await cloudStorage.WriteDocuments(
        [
            SeasonResultDrafts.Create(cloudStorage, result, invalidateCreatedAt: invalidateJoinedAt),
            _drafts.Create(profile, invalidateJoinedAt),
        ]);

    public async Task DeleteRemoteTournamentPlayer(string userId, IReadOnlyList<string> seasonIds) =>
        await cloudStorage.WriteInParts(seasonIds.Select(seasonId =>
        {
            // With no statistics passed, the draft holds just UpdatedAt and the flag set next, so
            // name, scores and join time remain stored.
            var draft = _drafts.Create(userId, seasonId, []);
            draft.SetValue(TournamentsSeasonsPlayersScheme.IsDeleted, true);
            return draft;
        }));

    /// <summary>
    /// The tournament and season ids are copied from the arguments and not read from the document,
    /// so a caller must pass the ids it queried with.
    /// </summary>
    private RemoteTournamentPlayerProfile Read(
        IDocument document,
        string tournamentId,
        string seasonId,
        IReadOnlyList<string> games,
        IReadOnlyList<GameProperty> properties)
    {
        var player = new Player(
            document.GetValue(TournamentsSeasonsPlayersScheme.UserId, string.Empty),
            document.GetValue(TournamentsSeasonsPlayersScheme.Name, string.Empty),
            document.GetValue(TournamentsSeasonsPlayersScheme.Avatar, string.Empty),
            document.GetValue(TournamentsSeasonsPlayersScheme.Country, string.Empty));
        var joinedAt = document.GetTimestamp(TournamentsSeasonsPlayersScheme.JoinedAt, 0);
        // Each game is tried with each property, so 2 games and 3 properties check 6 paths. A path
        // without a value is skipped instead of yielding a default, which lets a reader tell a
        // missing score from a score of zero.
        var statistics =
            from game in games
            from property in properties
            let path = TournamentsSeasonsPlayersScheme.GetGameStatisticsProperty(game, property.Id)
            where document.HasValue(path)
            select statisticsItemMapper.Map(new(document, player.UserId, game, property, path));
        // A missing user id also makes the profile dirty, even if the server has confirmed the
        // document.
        return new(
            new(new(player, joinedAt, tournamentId, seasonId), [.. statistics]),
            document.IsDirty() || player.UserId.Length == 0)
        {
            Revision = DocumentRevision.Read(document),
            IsDeleted = document.GetValue(TournamentsSeasonsPlayersScheme.IsDeleted, false),
        };
    }

    private IQuery CreateQuery() => cloudStorage.CreateQuery(TournamentsSeasonsPlayersScheme.GetCollectionPath());
}
