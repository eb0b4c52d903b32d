/*
 * Writes a user's statistics into the user's own document: one draft passes through both fill-out
 * commands and is then sent in a single write. Reading is left to the profiles repository.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Writes statistics into the users' documents.</summary>
public sealed class RemoteUsersGamesStatisticsRepository(
    ICloudStorage cloudStorage,
    ICommand<IDocumentDraft, FillOutRemoteUserDocumentDraftCommandArgs> fillOutUser,
    ICommand<IDocumentDraft, FillOutRemoteUserGameStatisticsDocumentDraftCommandArgs> fillOutStatistics)
    : IRemoteUsersGamesStatisticsRepository
{
    public Task<IReadOnlyList<RemoteUserGameStatisticsItem>> GetRemoteUserGameStatistics(string userId) =>
        throw new NotImplementedException($"Use {nameof(IRemoteUsersProfilesRepository)} instead!");

    public async Task AddOrUpdateUserGameStatistics(
        string userId, DocumentRevision revision, string pushId, IReadOnlyList<UserGameStatisticsItem> items)
    {
        var draft = cloudStorage.CreateDocumentDraft(UsersScheme.GetCollectionPath(), userId);
        // Ties the draft to the revision that the caller last saw; without this step a document
        // that has moved on since would be overwritten.
        revision.Advance(draft, pushId);
        // Only the update time is asked for; the texts stay unset, so name, avatar and country are
        // left as they are.
        fillOutUser.Execute(new(draft, userId) { InvalidateUpdatedAt = true });
        await cloudStorage.WriteDocument(fillOutStatistics.Execute(new(draft, items, Archive: false)));
    }
}
