/*
 * Tags each record derived from TutorialEvent with one value, so a new kind of event needs a value
 * here and a record there.
 */
namespace Kestrova.Zandle.Domain.Entities.Tutorial;

/// <summary>The kinds of tutorial events.</summary>
public enum TutorialEventId
{
    TutorialCreated = 0,
    TutorialStarted = 1,
    TutorialCompleted = 2,
    TutorialStepStarted = 3,
    TutorialStepCompleted = 4,
    TutorialSubstepStarted = 5,
    TutorialSubstepProgressChanged = 6,
    TutorialSubstepCompleted = 7,
}
