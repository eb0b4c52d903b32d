/*
 * Gives a button its theme colours: Invalidate reads one gradient and three colours from the
 * environment, keeps them in the properties and paints the matching groups of graphics at once.
 * Subclasses that add parts of their own, such as ContentCardView, call this Invalidate first and
 * then paint the rest.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A button in the colours that invite: what it consists of is painted with the theme's values for positive buttons.</summary>
public abstract class AbstractPositiveButton : AbstractButton
{
    public GradientEffect[]? BackgroundContent { get; set; }

    public Graphic[]? ButtonContent { get; set; }

    public Graphic[]? UnderlayBackground { get; set; }

    public Graphic[]? UnderlayContent { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color ContentColor { get; private set; }

    public Color UnderlayContentColor { get; private set; }

    public Color UnderlayBackgroundColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.PositiveButtonBackgroundGradient);
        ContentColor = GetEnvironmentColor(EnvironmentPropertyId.PositiveButtonContentColor);
        // The icon's underlay colour goes to the underlay's background, and the icon colour to
        // what lies on it.
        UnderlayBackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.PositiveButtonIconUnderlayColor);
        UnderlayContentColor = GetEnvironmentColor(EnvironmentPropertyId.PositiveButtonIconColor);

        // There is no separate repaint step here: graphics assigned later keep their own colours
        // until Invalidate runs again.
        BackgroundContent.SetGradient(BackgroundGradient);
        ButtonContent.SetColor(ContentColor);
        UnderlayBackground.SetColor(UnderlayBackgroundColor);
        UnderlayContent.SetColor(UnderlayContentColor);
    }
}
