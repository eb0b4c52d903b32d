/*
 * Keeps the theme's three colours for a round button and paints its icon and background with them.
 * A change to the RoundButton style group leads to Invalidate, which reads the colours anew and
 * then calls Refresh. Refresh alone repaints from the stored colours without asking the theme.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A round button with an icon.</summary>
public class RoundButton : AbstractButton
{
    public Graphic? Icon { get; set; }

    public GradientEffect? Background { get; set; }

    /// <summary>Paints the icon opaque, whatever the theme says.</summary>
    public bool NoIconAlpha { get; set; }

    public Color BackgroundTopColor { get; private set; }

    public Color BackgroundBottomColor { get; private set; }

    public Color IconColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundTopColor = GetEnvironmentColor(EnvironmentPropertyId.RoundButtonBackgroundTopColor);
        BackgroundBottomColor = GetEnvironmentColor(EnvironmentPropertyId.RoundButtonBackgroundBottomColor);
        IconColor = GetEnvironmentColor(EnvironmentPropertyId.RoundButtonIconColor);
        Refresh();
    }

    public void Refresh()
    {
        Background.SetGradient(new(BackgroundTopColor, BackgroundBottomColor));
        // Only the alpha is replaced, and a changed NoIconAlpha shows at the next Refresh.
        Icon.SetColor(NoIconAlpha ? IconColor.WithAlpha(1) : IconColor);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.RoundButton))
            Invalidate();
    }
}
