/*
 * Colours a horizontal progress bar from the environment. Build leaves the making to
 * Kit.ProgressBar and then sets how long a change of progress takes. Invalidate fetches the three
 * colours, and OnEnvironmentChanged calls it again when a change concerns this bar's style group.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The bar that fills while the game starts, in the theme's colours for it.</summary>
public sealed class LauncherProgressBarView : HorizontalProgressBar
{
    private const float BarWidth = 520;

    public static LauncherProgressBarView Build(SceneObject parent)
    {
        var bar = Kit.ProgressBar<LauncherProgressBarView>(parent, BarWidth);
        bar.ProgressChangeDuration = 0.1f;
        return bar;
    }

    public override void Invalidate()
    {
        SetBackgroundColor(GetEnvironmentColor(EnvironmentPropertyId.LauncherProgressBarBackgroundColor));
        SetIndicatorBackgroundColor(GetEnvironmentColor(EnvironmentPropertyId.LauncherProgressBarIndicatorColor));
        SetDecorColor(GetEnvironmentColor(EnvironmentPropertyId.LauncherProgressBarDecorColor));
    }

    /// <summary>
    /// Without a track the call does nothing, and the colour is not kept for later.
    /// </summary>
    public void SetBackgroundColor(Color color) => Track?.Color = color;

    public void SetIndicatorBackgroundColor(Color color)
    {
        // The same colour at both ends of the gradient gives an even fill. Without a fill, or a
        // panel on it, nothing happens.
        if (Fill?.Object.Get<Panel>() is { } fill)
            fill.Gradient = new(color, color);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.LauncherProgressBarView))
            Invalidate();
    }
}
