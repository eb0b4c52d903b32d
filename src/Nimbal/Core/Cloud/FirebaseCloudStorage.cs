/*
 * Checks access, then hands out drafts and queries or sends drafts to the platform as one batch.
 * Both write methods go through Write, whose task carries a failed check or an oversized batch,
 * while CreateDocumentDraft and CreateQuery throw at once.
 */
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Reads and writes cloud documents for the account that is signed in.</summary>
public sealed class FirebaseCloudStorage(ICloudManager cloudManager, ICloudAuthorization cloudAuthorization) : ICloudStorage
{
    public IDocumentDraft CreateDocumentDraft(string collectionPath, string documentId)
    {
        CheckAccess();
        return new FirebaseDocumentDraft(collectionPath, documentId);
    }

    public IQuery CreateQuery(string collectionPath)
    {
        CheckAccess();
        return new FirebaseQuery(collectionPath);
    }

    public Task WriteDocument(IDocumentDraft draft) => Write([draft]).AsStorageCall();

    public Task WriteDocuments(IReadOnlyList<IDocumentDraft> drafts)
    {
        var write = Write(drafts);
        // An empty list finishes without suspending, so its task is returned as it is.
        return write.IsCompletedSuccessfully ? write : write.AsStorageCall();
    }

    private async Task<bool> Write(IReadOnlyList<IDocumentDraft> drafts)
    {
        CheckAccess();
        // Checked before anything is sent: 500 drafts pass, 501 throw.
        if (drafts.Count > ICloudStorage.BatchLimit)
            throw new IndexOutOfRangeException($"Write documents error: {drafts.Count} is out of supported limit {ICloudStorage.BatchLimit}!");
        if (drafts.Count == 0)
            return true;

        // The platform receives the batch before the network is looked at, so a TimeoutException
        // ends the wait but does not withdraw the write.
        var write = FirebaseContext.Documents.Write([.. drafts.Select(ToWrite)]);
        if (FirebaseContext.IsNetworkReachable)
            await write.WaitAsync(FirebaseContext.WriteTimeout);
        else if (!write.IsCompleted)
            throw new TimeoutException("The write waits for a network");
        // Offline, a write that has already finished passes both branches, and this await raises
        // its failure.
        await write;
        return true;
    }

    private static CloudWrite ToWrite(IDocumentDraft draft) =>
        new(draft.GetCollectionPath(), draft.GetDocumentId(), draft.Serialize(), Merge: !draft.OverwriteExistingDocument, draft.Condition);

    private void CheckAccess()
    {
        if (!cloudManager.IsInitialized())
            throw new CloudNotInitializedException();
        if (!cloudAuthorization.IsAuthorized())
            throw new NotAuthorizedInCloudException();
    }
}
