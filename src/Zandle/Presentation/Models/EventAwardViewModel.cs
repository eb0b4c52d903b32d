namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A cup or medal that the player has won, so many times.</summary>
/// <param name="Icon">The path of its picture.</param>
public sealed record EventAwardViewModel(string Id, string Title, string Icon, DateTime ReceivedAt, int Amount);
