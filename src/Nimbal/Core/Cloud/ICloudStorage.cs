namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The cloud's document database. Every task ends on the main thread, after 5 seconds at the latest.</summary>
public interface ICloudStorage
{
    /// <summary>How many documents one write takes.</summary>
    const int BatchLimit = 500;

    IDocumentDraft CreateDocumentDraft(string collectionPath, string documentId);

    IQuery CreateQuery(string collectionPath);

    Task WriteDocument(IDocumentDraft draft);

    /// <summary>Writes all drafts, <see cref="BatchLimit"/> at most, or none of them.</summary>
    Task WriteDocuments(IReadOnlyList<IDocumentDraft> drafts);
}
