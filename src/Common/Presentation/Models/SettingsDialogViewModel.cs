namespace Kestrova.Common.Presentation.Models;

/// <summary>How to open the settings.</summary>
public class SettingsDialogViewModel(bool isCloseGameAvailable)
{
    /// <summary>Whether the settings offer to leave the game.</summary>
    public bool IsCloseGameAvailable { get; } = isCloseGameAvailable;
}
