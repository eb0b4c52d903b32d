namespace Kestrova.Zandle.Domain.Entities.Tutorial;

/// <summary>What a tutorial step asks the player to do.</summary>
public enum TutorialAction
{
    PickNumbers = 0,
    AddNumbers = 1,
}
