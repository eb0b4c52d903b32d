namespace Kestrova.Zandle.Presentation.Models;

/// <summary>Whose profile to show; an empty id is the player's own.</summary>
public sealed record ProfileDialogViewModel(string UserId);
