/*
 * Paints the sub-header's background, title and light strike with the theme's values. StyledView
 * calls Invalidate when a style of the SubHeaderView group is applied; Invalidate stores the
 * values and then calls Refresh to paint them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The quieter bar below a header.</summary>
public class SubHeaderView() : StyledView(StyleGroupId.SubHeaderView)
{
    public GradientEffect? Background { get; set; }

    public Graphic? Title { get; set; }

    public Graphic? LightStrike { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color TextColor { get; private set; }

    public Color LightStrikeColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.SubHeaderViewBackgroundGradient);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.SubHeaderViewTextColor);
        LightStrikeColor = GetEnvironmentColor(EnvironmentPropertyId.SubHeaderViewLightStrikeColor);
        // Must come last, as Refresh paints from the properties set above and would otherwise show
        // the former theme.
        Refresh();
    }

    /// <summary>
    /// Reads nothing from the theme, so it can be called alone, for instance after a new Title is
    /// assigned.
    /// </summary>
    public void Refresh()
    {
        Background.SetGradient(BackgroundGradient);
        Title.SetColor(TextColor);
        LightStrike.SetColor(LightStrikeColor);
    }
}
