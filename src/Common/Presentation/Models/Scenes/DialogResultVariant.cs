namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>The player's answer to a dialog.</summary>
public enum DialogResultVariant
{
    None = 0,
    Positive = 1,
    Negative = 2,
}
