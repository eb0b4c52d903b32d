using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Entities.Tutorial;

/// <summary>One lesson of the tutorial.</summary>
/// <param name="Substeps">The pairs to pick, in order; none where numbers are to be added.</param>
public sealed record TutorialStep(int Id, string Title, string Description, TutorialAction Action, List<TutorialSubstep> Substeps);

/// <summary>Two places whose digits are to be picked together.</summary>
public sealed record TutorialSubstep(Pair<GameBoardPosition> NumbersPosition);
