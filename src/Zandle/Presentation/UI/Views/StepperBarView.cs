/*
 * Keeps one point for each step, in order, in _points. SetStepsCount comes first: it adds or
 * destroys points at the end and sets them all to default, so SetProgress has to be called again
 * after it.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A bar of points that shows which of several steps is running.</summary>
public sealed partial class StepperBarView : View
{
    private readonly List<StepperBarPointView> _points = [];
    private Template<StepperBarPointView> _stepperBarPoint = null!;
    private SceneObject _pointsContainer = null!;

    public void SetStepsCount(int count)
    {
        // A negative count is taken as 0; otherwise the loop would go on to index an empty list.
        while (_points.Count > Math.Max(count, 0))
        {
            _points[^1].Object.Destroy();
            _points.RemoveAt(_points.Count - 1);
        }

        while (_points.Count < count)
            _points.Add(_stepperBarPoint.Create(_pointsContainer));
        for (var i = 0; i < _points.Count; i++)
        {
            _points[i].IsFirst = i == 0;
            _points[i].SetDefault();
        }
    }

    /// <summary>Steps count from 1.</summary>
    public void SetProgress(int step)
    {
        // Before any points exist every step is refused; a refused step leaves the points as they
        // were.
        if (step < 1 || step > _points.Count)
        {
            Log.Warning("Attempt to set wrong progress value");
            return;
        }

        for (var i = 0; i < _points.Count; i++)
        {
            // For step 3 of 4, indexes 0 and 1 are completed, 2 is active and 3 is default.
            if (i < step - 1)
                _points[i].SetCompleted();
            else if (i == step - 1)
                _points[i].SetActive();
            else
                _points[i].SetDefault();
        }
    }
}
