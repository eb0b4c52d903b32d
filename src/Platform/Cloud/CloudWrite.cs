namespace Kestrova.Platform.Cloud;

/// <summary>Sets one document: merged into the stored one, nested maps field by field, or in its place.</summary>
public sealed record CloudWrite(string Collection, string Id, IReadOnlyDictionary<string, object?> Fields, bool Merge = true);
