/*
 * Copies four environment values into the inherited ButtonColors, then calls Refresh so that it
 * runs with the new ones. Each Invalidate looks them up again and overwrites whatever was set
 * there before.
 */
using static Kestrova.Core.Environment.EnvironmentPropertyId;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The button that a screen wants to be pressed.</summary>
public class PositiveButton : RegularButton
{
    public override void Invalidate()
    {
        ButtonColors.ContentColor = GetEnvironmentColor(PositiveButtonContentColor);
        ButtonColors.BackgroundGradient = GetEnvironmentGradient(PositiveButtonBackgroundGradient);
        ButtonColors.IconUnderlayColor = GetEnvironmentColor(PositiveButtonIconUnderlayColor);
        ButtonColors.IconColor = GetEnvironmentColor(PositiveButtonIconColor);
        Refresh();
    }
}
