namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The pages of the settings.</summary>
public enum SettingsPage
{
    None = 0,
    Application = 1,
    Account = 2,
}
