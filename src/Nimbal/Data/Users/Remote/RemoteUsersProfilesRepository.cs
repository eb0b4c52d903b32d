/*
 * Keeps each user and the statistics in one document under the user's id. Reads query the users'
 * collection and pass each document to the mapper with the games and properties wanted. Writes
 * share one path: CreateArgs opens a draft and takes over the texts, the public method turns on
 * its flags, and Write fills in both halves before sending the draft once.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Reads and writes the users' documents with the statistics inside them.</summary>
public sealed class RemoteUsersProfilesRepository(
    ICloudStorage cloudStorage,
    ICommand<IDocumentDraft, FillOutRemoteUserDocumentDraftCommandArgs> fillOutUser,
    ICommand<IDocumentDraft, FillOutRemoteUserGameStatisticsDocumentDraftCommandArgs> fillOutStatistics,
    IMapper<RemoteUserProfileFromDocumentMapperArgs, RemoteUserProfile> mapper) : IRemoteUsersProfilesRepository
{
    public async Task<RemoteUserProfile?> GetRemoteUserProfile(GetRemoteUserGameProfileArgs args)
    {
        var document = await cloudStorage.CreateQuery(UsersScheme.GetCollectionPath()).DocumentQuery(args.UserId).Execute();
        return document is null ? null : mapper.Map(new(document, args.GameProperties, args.GameTypes));
    }

    public async Task<IReadOnlyList<RemoteUserProfile>> GetRemoteLeaderboardUsersProfiles(GetLeaderboardArgs args)
    {
        // The same path that the statistics mapper reads, so the order of the documents and the
        // values in the profiles agree.
        var path = UsersScheme.GetGameStatisticsProperty(args.GameTypeId, args.GameProperty.Id, archive: false);
        var query = cloudStorage.CreateQuery(UsersScheme.GetCollectionPath()).Limit(args.Limit);
        var documents = await (args.DescendingOrder ? query.OrderByDescending(path) : query.OrderBy(path)).Execute();
        // Maps just the ranked statistic, so each profile carries one item.
        return [.. documents.Select(document => mapper.Map(new(document, [args.GameProperty], [args.GameTypeId])))];
    }

    public Task CreateRemoteUserProfile(UserRawData user, IReadOnlyList<UserGameStatisticsItem> statistics)
    {
        // CreateArgs has already turned on the update time, so creating a user invalidates all
        // three times.
        var args = CreateArgs(user) with { InvalidateCreatedAt = true, InvalidateLastLoggedAt = true };
        return Write(args, statistics);
    }

    /// <summary>
    /// IsDeleted also decides in Write that the statistics go to the archive.
    /// </summary>
    public Task DeleteRemoteUserProfile(UserRawData user, IReadOnlyList<UserGameStatisticsItem> statistics) =>
        Write(CreateArgs(user) with { InvalidateLastLoggedAt = true, IsDeleted = true }, statistics);

    /// <summary>
    /// With an empty list the statistics command sets nothing, and only the user's own fields reach
    /// the draft.
    /// </summary>
    public Task UpdateRemoteUserProfile(UserRawData user) => Write(CreateArgs(user), []);

    private FillOutRemoteUserDocumentDraftCommandArgs CreateArgs(UserRawData user) =>
        new(cloudStorage.CreateDocumentDraft(UsersScheme.GetCollectionPath(), user.Id), user.Id)
        {
            UserName = user.Name,
            UserAvatar = user.Avatar,
            UserCountry = user.Country,
            InvalidateUpdatedAt = true,
        };

    private async Task Write(
        FillOutRemoteUserDocumentDraftCommandArgs args, IReadOnlyList<UserGameStatisticsItem> statistics)
    {
        var draft = fillOutUser.Execute(args);
        await cloudStorage.WriteDocument(fillOutStatistics.Execute(new(draft, statistics, Archive: args.IsDeleted)));
    }
}
