using Kestrova.Core.Environment;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A view whose parts are painted with the theme's values, anew whenever a style of its group is applied.</summary>
public abstract class StyledView(StyleGroupId group) : View
{
    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(group))
            Invalidate();
    }
}
