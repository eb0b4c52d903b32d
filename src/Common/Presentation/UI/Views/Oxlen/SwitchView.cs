/*
 * Shows one of two objects for on and off; until the first SetSelected both stay as they were
 * built.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A switch that is on or off.</summary>
public class SwitchView : View
{
    public SceneObject DisabledState { get; set; } = null!;

    public SceneObject ActiveState { get; set; } = null!;

    public bool IsSelected { get; private set; }

    public void SetSelected(bool selected)
    {
        IsSelected = selected;
        DisabledState.SetActive(!selected);
        ActiveState.SetActive(selected);
    }
}
