namespace Kestrova.Common.Presentation.Models;

/// <summary>A picture to choose.</summary>
/// <param name="Id">What is stored when it is chosen; none for an empty place.</param>
/// <param name="Path">Where the picture lies.</param>
public sealed record ResourceViewModel(string? Id, string Path);
