/*
 * Keeps a user's daily challenge days in the cloud and reads them back, as a range or singly.
 * Results and saved games are written by separate methods, yet CreateDraft points both at the
 * document named after the day's timestamp, where the game's command fills only the fields under
 * the game. Reads go through one document mapper, which returns the two together.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Reads and writes one document a day, which holds the result and the saved game.</summary>
public sealed class RemoteDcDaysResultsRepository(
    ICloudStorage cloudStorage,
    IMapper<long, string> documentIdFromTimestampMapper,
    IMapper<IDocument, RemoteDcDayResult> remoteDcDayResultFromDocumentMapper,
    ICommand<IDocumentDraft, FillOutRemoteDcGameSaveDocumentDraftCommandArgs> fillOutGameSaveCommand,
    ICommand<IDocumentDraft, FillOutRemoteDcDayResultDocumentDraftCommandArgs> fillOutDayResultCommand)
    : IRemoteDcDaysResultsRepository
{
    /// <summary>
    /// Select is lazy: a draft and its mark come into being only when WriteInParts goes through the
    /// sequence, and going through it twice would create them anew.
    /// </summary>
    public async Task AddOrUpdateRemoteDcDaysResults(string userId, IEnumerable<DcDayResult> daysResults) =>
        await cloudStorage.WriteInParts(daysResults.Select(result =>
            fillOutDayResultCommand.Execute(new(CreateDraft(userId, result.DayTimestamp), result))));

    public async Task AddOrUpdateRemoteDcGamesSaves(string userId, IEnumerable<DcGameSave> gameSaves) =>
        await cloudStorage.WriteInParts(gameSaves.Select(gameSave =>
            fillOutGameSaveCommand.Execute(new(CreateDraft(userId, gameSave.DayTimestamp), gameSave))));

    public async Task<IReadOnlyList<RemoteDcDayResult>> GetRemoteDcDaysResults(string userId, long startDate, long endDate)
    {
        // Both bounds and the order use the stored day field, not the document's id, so the field
        // has to be a cloud timestamp like the bounds.
        const string Day = UsersDailyChallengesDaysResultsScheme.Day;
        var documents = await cloudStorage.CreateQuery(GetCollectionPath(userId))
            .WhereGreaterThanOrEqualTo(Day, FirebaseCloudTime.ToCloudTimestamp(startDate))
            .WhereLessThanOrEqualTo(Day, FirebaseCloudTime.ToCloudTimestamp(endDate))
            .OrderBy(Day)
            .Execute();
        return [.. documents.Select(remoteDcDayResultFromDocumentMapper.Map)];
    }

    public async Task<RemoteDcDayResult?> GetRemoteDcDayResult(string userId, long dayTimestamp)
    {
        var document = await cloudStorage.CreateQuery(GetCollectionPath(userId))
            .DocumentQuery(documentIdFromTimestampMapper.Map(dayTimestamp))
            .Execute();
        // No document for the day gives null, not an empty result.
        return document is null ? null : remoteDcDayResultFromDocumentMapper.Map(document);
    }

    private static string GetCollectionPath(string userId) =>
        UsersDailyChallengesDaysResultsScheme.GetCollectionPath(userId);

    private IDocumentDraft CreateDraft(string userId, long dayTimestamp)
    {
        var draft = cloudStorage.CreateDocumentDraft(GetCollectionPath(userId), documentIdFromTimestampMapper.Map(dayTimestamp));
        // A fresh id marks each draft, so that two writes of the same day can be told apart; the
        // document mapper reads the revision back.
        DocumentRevision.Mark(draft, Identifier.CreateId());
        return draft;
    }
}
