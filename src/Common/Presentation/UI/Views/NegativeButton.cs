/*
 * Fills the inherited ButtonColors with this button's own environment values, three colours and a
 * gradient, and calls Refresh once the four are in place.
 */
using static Kestrova.Core.Environment.EnvironmentPropertyId;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The button beside it: the way back, or the quieter choice.</summary>
public class NegativeButton : RegularButton
{
    public override void Invalidate()
    {
        ButtonColors.ContentColor = GetEnvironmentColor(NegativeButtonContentColor);
        ButtonColors.BackgroundGradient = GetEnvironmentGradient(NegativeButtonBackgroundGradient);
        ButtonColors.IconUnderlayColor = GetEnvironmentColor(NegativeButtonIconUnderlayColor);
        ButtonColors.IconColor = GetEnvironmentColor(NegativeButtonIconColor);
        Refresh();
    }
}
