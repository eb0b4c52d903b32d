namespace Kestrova.Zandle.Presentation.Models;

/// <summary>How the launcher was reached.</summary>
/// <param name="AppTrackingAccepted">The player has just allowed tracking, and is owed the reward for it.</param>
public sealed record LauncherViewModel(bool AppTrackingAccepted);
