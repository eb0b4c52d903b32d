using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>One step of a <see cref="StepperBarView"/>: still to come, running or done.</summary>
public sealed partial class StepperBarPointView : View
{
    private SceneObject _activeBarPart = null!;
    private SceneObject _defaultState = null!;
    private SceneObject _activeState = null!;
    private SceneObject _completedState = null!;

    /// <summary>Has no bar that joins it to the one before.</summary>
    public bool IsFirst { get; set; }

    public void SetDefault() => Show(_defaultState, isReached: false);

    public void SetActive() => Show(_activeState, isReached: true);

    public void SetCompleted() => Show(_completedState, isReached: true);

    private void Show(SceneObject state, bool isReached)
    {
        _defaultState.SetActive(state == _defaultState);
        _activeState.SetActive(state == _activeState);
        _completedState.SetActive(state == _completedState);
        _activeBarPart.SetActive(isReached && !IsFirst);
    }
}
