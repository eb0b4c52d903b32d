/*
 * Fetches one document by collection and id, within ReadTimeout. Without a network it fails before
 * asking the platform, and a document the platform does not find comes back as null, not as an
 * error.
 */
using Kestrova.Nimbal.Core.Cloud.Exceptions;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Reads one document from the server.</summary>
public sealed class FirebaseDocumentQuery(string collectionPath, string documentId) : IDocumentQuery
{
    public Task<IDocument?> Execute() => Read().AsStorageCall();

    private async Task<IDocument?> Read()
    {
        if (!FirebaseContext.IsNetworkReachable)
            throw new NetworkNotReachableException();
        var document = await FirebaseContext.Documents.Get(collectionPath, documentId).WaitAsync(FirebaseContext.ReadTimeout);
        return document is null ? null : new FirebaseDocument(document);
    }
}
