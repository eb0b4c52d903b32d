namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>More than one write takes.</summary>
public static class ICloudStorageExtentions
{
    /// <summary>Writes any number of drafts that need not arrive together. Whoever fails half-way may send all of them again.</summary>
    public static async Task WriteInParts(this ICloudStorage storage, IEnumerable<IDocumentDraft> drafts)
    {
        foreach (var part in drafts.Chunk(ICloudStorage.BatchLimit))
            await storage.WriteDocuments(part);
    }
}
