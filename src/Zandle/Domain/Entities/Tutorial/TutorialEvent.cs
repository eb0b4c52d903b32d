/*
 * Carries tutorial progress as immutable records under one base type. Each derived record passes
 * its own fixed id to the base, so a receiver can branch on EventId or on the record type. Lists
 * and pairs are held by reference: a later change to them shows in the event, and two events with
 * separate but equal lists don't compare equal.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Entities.Tutorial;

/// <summary>Something that happened in the tutorial.</summary>
public abstract record TutorialEvent(TutorialEventId EventId);

public sealed record TutorialCreatedEvent(int BoardColumnsCount, int TotalSteps) : TutorialEvent(TutorialEventId.TutorialCreated);

public sealed record TutorialStartedEvent(List<GameBoardNumber> BoardNumbers) : TutorialEvent(TutorialEventId.TutorialStarted);

public sealed record TutorialCompletedEvent(bool Skipped, int ActiveStepIndex, int TotalSteps)
    : TutorialEvent(TutorialEventId.TutorialCompleted);

public sealed record TutorialStepStartedEvent(string Title, string Description, int Index, TutorialAction RequestedAction)
    : TutorialEvent(TutorialEventId.TutorialStepStarted);

public sealed record TutorialStepCompletedEvent(
    List<GameBoardNumber> BoardNumbers, TutorialAction CompltedAction, int CompletedStepIndex, int TotalSteps)
    : TutorialEvent(TutorialEventId.TutorialStepCompleted);

/// <summary>
/// Pair can be changed by Push, so a sender that goes on using its pair should pass a clone.
/// </summary>
public sealed record TutorialSubstepStartedEvent(Pair<GameBoardNumber> HintedNumbers)
    : TutorialEvent(TutorialEventId.TutorialSubstepStarted);

public sealed record TutorialSubstepProgressChangedEvent(Pair<GameBoardNumber> SelectedNumbers)
    : TutorialEvent(TutorialEventId.TutorialSubstepProgressChanged);

public sealed record TutorialSubstepCompletedEvent(List<GameBoardNumber> BoardNumbers, bool RowsRemoved)
    : TutorialEvent(TutorialEventId.TutorialSubstepCompleted);
