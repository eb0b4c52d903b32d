/*
 * Colours the placeholder shapes of a card. Invalidate reads three colours from the environment
 * into properties, and Refresh then paints them onto the two groups of shapes and the background.
 * Calling Refresh alone paints the colours read last.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card's outline while its content loads.</summary>
public class LoaderCardView() : StyledView(StyleGroupId.LoaderCardView)
{
    public Graphic[]? PrimaryContent { get; set; }

    public Graphic[]? SecondaryContent { get; set; }

    public Graphic? Background { get; set; }

    public Color PrimaryContentColor { get; private set; }

    public Color SecondaryContentColor { get; private set; }

    public Color BackgroundColor { get; private set; }

    public override void Invalidate()
    {
        PrimaryContentColor = GetEnvironmentColor(EnvironmentPropertyId.LoaderCardViewPrimaryContentColor);
        SecondaryContentColor = GetEnvironmentColor(EnvironmentPropertyId.LoaderCardViewSecondaryContentColor);
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.LoaderCardViewBackgroundColor);
        // Comes after the three reads, since it paints from the properties and would otherwise
        // show the former colours.
        Refresh();
    }

    public void Refresh()
    {
        PrimaryContent.SetColor(PrimaryContentColor);
        SecondaryContent.SetColor(SecondaryContentColor);
        Background.SetColor(BackgroundColor);
    }
}
