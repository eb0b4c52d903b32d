namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The cloud's document database. Every task ends on the main thread, after 5 seconds at the latest.</summary>
public interface ICloudStorage
{
    IDocumentDraft CreateDocumentDraft(string collectionPath, string documentId);

    IQuery CreateQuery(string collectionPath);

    Task WriteDocument(IDocumentDraft draft);

    /// <summary>Writes all drafts, 500 at most, or none of them.</summary>
    Task WriteDocuments(IReadOnlyList<IDocumentDraft> drafts);
}
