namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>Whether the player wants to rate the game.</summary>
public enum RateAppDialogResultVariant
{
    Rate = 0,
    Later = 1,
}
