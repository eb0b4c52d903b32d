using Kestrova.Zandle.Domain.Entities.Tutorial;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The script of the first game.</summary>
public interface IZandleTutorialRepository
{
    int GetTutorialBoardColumnsCount();

    List<int> GetTutorialBoardNumbers();

    List<TutorialStep> GetTutorialSteps();
}
