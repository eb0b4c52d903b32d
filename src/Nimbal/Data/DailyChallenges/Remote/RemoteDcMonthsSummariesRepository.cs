/*
 * Stores a user's month summaries in the cloud, one document a month in the user's collection, and
 * reads them back. For a write, CreateDraft names the document after the month's timestamp and the
 * fill-out command puts the values in. A single read uses the same id mapper, so it finds what a
 * write has stored.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Reads and writes one document a month.</summary>
public sealed class RemoteDcMonthsSummariesRepository(
    ICloudStorage cloudStorage,
    IMapper<long, string> documentIdFromTimestampMapper,
    IMapper<IDocument, RemoteDcMonthSummary> remoteDcMonthSummaryFromDocumentMapper,
    ICommand<IDocumentDraft, FillOutRemoteDcMonthSummaryDocumentDraftCommandArgs> fillOutCommand)
    : IRemoteDcMonthsSummariesRepository
{
    /// <summary>
    /// The list is complete before the write starts, so if filling one draft fails, nothing is
    /// sent.
    /// </summary>
    public async Task AddOrUpdateRemoteDcMonthsSummaries(
        string userId, IEnumerable<RemoteDcMonthSummary> dcMonthSummaries) =>
        await cloudStorage.WriteDocuments(
            [.. dcMonthSummaries.Select(summary => fillOutCommand.Execute(new(CreateDraft(userId, summary), summary)))]);

    /// <summary>
    /// Reads the whole collection without a filter or a set order; a user without documents gets an
    /// empty list.
    /// </summary>
    public async Task<IReadOnlyList<RemoteDcMonthSummary>> GetRemoteDcMonthsSummaries(string userId)
    {
        var documents = await cloudStorage.CreateQuery(GetCollectionPath(userId)).Execute();
        return [.. documents.Select(remoteDcMonthSummaryFromDocumentMapper.Map)];
    }

    public async Task<RemoteDcMonthSummary?> GetRemoteDcMonthSummary(string userId, long monthTimestamp)
    {
        var document = await cloudStorage.CreateQuery(GetCollectionPath(userId))
            .DocumentQuery(documentIdFromTimestampMapper.Map(monthTimestamp))
            .Execute();
        // A month that was never stored gives null.
        return document is null ? null : remoteDcMonthSummaryFromDocumentMapper.Map(document);
    }

    private static string GetCollectionPath(string userId) =>
        UsersDailyChallengesSummariesScheme.GetCollectionPath(userId);

    private IDocumentDraft CreateDraft(string userId, RemoteDcMonthSummary summary) => cloudStorage.CreateDocumentDraft(
        GetCollectionPath(userId), documentIdFromTimestampMapper.Map(summary.DcMonthResult.MonthTimestamp));
}
