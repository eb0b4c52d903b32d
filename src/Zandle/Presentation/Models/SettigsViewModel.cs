namespace Kestrova.Zandle.Presentation.Models;

/// <summary>How to open the settings.</summary>
public sealed class SettigsViewModel(SettingsPage startPage, bool closeGameAvailable)
{
    public SettingsPage StartPage { get; } = startPage;

    /// <summary>Whether the settings offer to leave the game.</summary>
    public bool CloseGameAvailable { get; } = closeGameAvailable;
}
