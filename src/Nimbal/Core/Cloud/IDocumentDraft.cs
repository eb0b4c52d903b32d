using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The fields of a document that is about to be written.</summary>
public interface IDocumentDraft
{
    /// <summary>True replaces the stored document; false merges these fields into it.</summary>
    bool OverwriteExistingDocument { get; set; }

    /// <summary>What must hold of the stored document for the draft to be written.</summary>
    CloudCondition? Condition { get; set; }

    string GetDocumentId();

    string GetCollectionPath();

    /// <summary>Sets a top-level field, whose first value stays; dots in the key are plain characters.</summary>
    void SetValue(string path, object? value);

    /// <summary>Sets a nested field, whose last value stays, and makes the maps on the way.</summary>
    void SetValue(IReadOnlyList<string> path, object? value);

    Dictionary<string, object?> Serialize();
}
