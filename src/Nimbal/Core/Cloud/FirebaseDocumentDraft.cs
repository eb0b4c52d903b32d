/*
 * Gathers fields in a Graph until Serialize turns them into nested dictionaries for the write. The
 * collection path and id only address the document and are not added as fields.
 */
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Collects the fields of one document as a small tree.</summary>
public sealed class FirebaseDocumentDraft(string collectionPath, string documentId) : IDocumentDraft
{
    private readonly Graph _documentTree = new();

    public bool OverwriteExistingDocument { get; set; }

    public CloudCondition? Condition { get; set; }

    public string GetDocumentId() => documentId;

    public string GetCollectionPath() => collectionPath;

    public void SetValue(string path, object? value) => _documentTree.AddNode(new Node(path, value));

    public void SetValue(IReadOnlyList<string> path, object? value)
    {
        // Creating the path first guarantees that FindNode has a node to return; SetValue then
        // throws if that node already has children.
        _documentTree.CreatePath(path);
        _documentTree.FindNode(path)!.SetValue(value);
    }

    public Dictionary<string, object?> Serialize() => _documentTree.ToDictionary();
}
