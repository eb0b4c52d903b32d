using Kestrova.Common.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>How to open the settings, and on which page.</summary>
public sealed class SettigsViewModel(SettingsPage startPage, bool closeGameAvailable) : SettingsDialogViewModel(closeGameAvailable)
{
    public SettingsPage StartPage { get; } = startPage;
}
