using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities.Tutorial;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The scripted first game: it accepts only the taps that the current step asks for.</summary>
public interface ITutorialModel
{
    int CurrentStepIndex { get; }

    int CurrentSubstepIndex { get; }

    void Initialize();

    /// <summary>Begins, or begins anew, with a fresh board.</summary>
    void StartTutorial();

    void SkipTutorial();

    void TryToggleTutorialNumber(int numberId);

    /// <summary>Adds the remaining digits once more; false when the current step asks for something else.</summary>
    bool TryUseTutorialAddNumbersHint();

    /// <summary>All events of one call arrive before it returns.</summary>
    ISource<TutorialEvent> OnTutorialEvent { get; }
}
