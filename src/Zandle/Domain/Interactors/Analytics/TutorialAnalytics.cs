/*
 * Translates tutorial events into analytics reports, one for each event it knows; others are
 * ignored. Skipping and finishing arrive as the same event type and are told apart by its Skipped
 * flag.
 */
using Kestrova.Zandle.Domain.Entities.Tutorial;
using Kestrova.Zandle.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Interactors.Analytics;

/// <inheritdoc />
public sealed class TutorialAnalytics(
    ILogTutorialCompleteFunction logTutorialCompleteFunction,
    ILogTutorialStartFunction logTutorialStartFunction,
    ILogTutorialSkipFunction logTutorialSkipFunction,
    ILogTutorialStepCompleteFunction logTutorialStepCompleteFunction) : ITutorialAnalytics
{
    public void HandleTutorialEvent(TutorialEvent tutorialEvent)
    {
        switch (tutorialEvent)
        {
            case TutorialStartedEvent:
                logTutorialStartFunction.Execute();
                break;
            // Must stand before the general case below, which matches skipped tutorials too and
            // would report them as played to the end.
            case TutorialCompletedEvent { Skipped: true } skipped:
                logTutorialSkipFunction.Execute(skipped.ActiveStepIndex, skipped.TotalSteps);
                break;
            case TutorialCompletedEvent:
                logTutorialCompleteFunction.Execute();
                break;
            case TutorialStepCompletedEvent step:
                logTutorialStepCompleteFunction.Execute(step.CompletedStepIndex, step.TotalSteps);
                break;
        }
    }
}
