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
    private readonly ICloudStorage _cloudStorage = cloudStorage;
    private readonly IMapper<long, string> _documentIdMapper = documentIdFromTimestampMapper;
    private readonly IMapper<IDocument, RemoteDcMonthSummary> _documentMapper = remoteDcMonthSummaryFromDocumentMapper;
    private readonly ICommand<IDocumentDraft, FillOutRemoteDcMonthSummaryDocumentDraftCommandArgs> _fillOutCommand =
        fillOutCommand;

    public async Task AddOrUpdateRemoteDcMonthsSummaries(
        string userId, IEnumerable<RemoteDcMonthSummary> dcMonthSummaries) =>
        await _cloudStorage.WriteDocuments(
            [.. dcMonthSummaries.Select(summary => _fillOutCommand.Execute(new(CreateDraft(userId, summary), summary)))]);

    public async Task<IReadOnlyList<RemoteDcMonthSummary>> GetRemoteDcMonthsSummaries(string userId)
    {
        var documents = await _cloudStorage.CreateQuery(GetCollectionPath(userId)).Execute();
        return [.. documents.Select(_documentMapper.Map)];
    }

    public async Task<RemoteDcMonthSummary?> GetRemoteDcMonthSummary(string userId, long monthTimestamp)
    {
        var document = await _cloudStorage.CreateQuery(GetCollectionPath(userId))
            .DocumentQuery(_documentIdMapper.Map(monthTimestamp))
            .Execute();
        return document is null ? null : _documentMapper.Map(document);
    }

    private static string GetCollectionPath(string userId) =>
        UsersDailyChallengesSummariesScheme.GetCollectionPath(userId);

    private IDocumentDraft CreateDraft(string userId, RemoteDcMonthSummary summary) => _cloudStorage.CreateDocumentDraft(
        GetCollectionPath(userId), _documentIdMapper.Map(summary.DcMonthResult.MonthTimestamp));
}
