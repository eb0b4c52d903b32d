/*
 * Turns two gradients and three colours of a content card into environment properties, each under
 * its own ContentCardView id.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="ContentCardView"/>.</summary>
public sealed class ContentCardViewStyle : Style
{
    /// <summary>
    /// The gradients have a white start value so that they are not null; the colours have none and
    /// go out as the default of their type when unset.
    /// </summary>
    public ColorGradient AccentGradient { get; set; } = new(Color.White, Color.White);

    public ColorGradient LightGradient { get; set; } = new(Color.White, Color.White);

    public Color SecondaryContentColor { get; set; }

    public Color TertiaryContentColor { get; set; }

    public Color FooterColor { get; set; }

    /// <summary>
    /// Returns a fresh list, so a caller may change it without touching the style.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.ContentCardViewAccentGradient, AccentGradient),
        new(EnvironmentPropertyId.ContentCardViewLightGradient, LightGradient),
        new(EnvironmentPropertyId.ContentCardViewSecondaryContentColor, SecondaryContentColor),
        new(EnvironmentPropertyId.ContentCardViewTertiaryContentColor, TertiaryContentColor),
        new(EnvironmentPropertyId.ContentCardViewFooterColor, FooterColor),
    ];
}
