/*
 * Swaps two looks of a tab when IsSelected is set; if either is missing, the value is still kept
 * but neither object is touched.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A tab of a menu, which looks different while its page shows.</summary>
public class MenuTabButton : AbstractButton
{
    public SceneObject? DefaultState { get; set; }

    public SceneObject? ActiveState { get; set; }

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            if (DefaultState is null || ActiveState is null)
                return;
            DefaultState.SetActive(!value);
            ActiveState.SetActive(value);
        }
    }

    protected override void PlayOnClickSfx() => GetAudio()?.PlayNavigationButtonClickSfx();
}
