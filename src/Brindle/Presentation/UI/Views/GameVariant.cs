namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Whose icon is shown.</summary>
public enum GameVariant
{
    AllFives = 0,
    Draw = 1,
    Block = 2,
}
