namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A player as lists and profiles show them.</summary>
/// <param name="Avatar">The path or address of a picture.</param>
public sealed record UserViewModel(string Id, string Name, string Avatar, DateTime CreatedAt);
