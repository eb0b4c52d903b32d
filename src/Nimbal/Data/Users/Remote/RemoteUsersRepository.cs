/*
 * Reads and writes users' documents without touching statistics. Adding and creating both go
 * through Write, which fills a draft under the user's id and sends it; they differ only in the
 * isNew flag.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Reads and writes the users' documents.</summary>
public sealed class RemoteUsersRepository(
    ICloudStorage cloudStorage,
    ICommand<IDocumentDraft, FillOutRemoteUserDocumentDraftCommandArgs> fillOutUser,
    IMapper<IDocument, RemoteUser> mapper) : IRemoteUsersRepository
{
    /// <summary>
    /// A user without a document gives null, and the mapper is not called.
    /// </summary>
    public async Task<RemoteUser?> GetRemoteUser(string userId) =>
        await cloudStorage.CreateQuery(UsersScheme.GetCollectionPath()).DocumentQuery(userId).Execute() is { } document
            ? mapper.Map(document)
            : null;

    /// <summary>
    /// With isNew off, the creation and last login times are left as they are, and only the update
    /// time is invalidated. Passing true here would invalidate those times for a user who may
    /// already have them.
    /// </summary>
    public Task AddRemoteUser(User user) => Write(new UserRawData(user), isNew: false);

    public Task CreateRemoteUser(UserRawData user) => Write(user, isNew: true);

    private async Task Write(UserRawData user, bool isNew)
    {
        var draft = cloudStorage.CreateDocumentDraft(UsersScheme.GetCollectionPath(), user.Id);
        await cloudStorage.WriteDocument(fillOutUser.Execute(new(draft, user.Id)
        {
            UserName = user.Name,
            UserAvatar = user.Avatar,
            UserCountry = user.Country,
            InvalidateCreatedAt = isNew,
            InvalidateUpdatedAt = true,
            InvalidateLastLoggedAt = isNew,
        }));
    }
}
