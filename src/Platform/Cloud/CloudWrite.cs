namespace Kestrova.Platform.Cloud;

/// <summary>Sets one document: merged into the stored one, nested maps field by field, or in its place.</summary>
/// <param name="Condition">What must hold of the stored document, or nothing of the whole batch is written.</param>
public sealed record CloudWrite(
    string Collection, string Id, IReadOnlyDictionary<string, object?> Fields, bool Merge = true, CloudCondition? Condition = null);

/// <summary>A text that a document must hold in a field; an absent one counts as empty.</summary>
public sealed record CloudCondition(string Path, string Text);
