/*
 * Turns a loader card's background and two content colours into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="LoaderCardView"/>.</summary>
public sealed class LoaderCardViewStyle : Style
{
    public Color BackgroundColor { get; set; }

    public Color PrimaryContentColor { get; set; }

    public Color SecondaryContentColor { get; set; }

    /// <summary>
    /// Values are paired with ids by hand, and two colours swapped here would still compile, since
    /// they have the same type.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.LoaderCardViewPrimaryContentColor, PrimaryContentColor),
        new(EnvironmentPropertyId.LoaderCardViewSecondaryContentColor, SecondaryContentColor),
        new(EnvironmentPropertyId.LoaderCardViewBackgroundColor, BackgroundColor),
    ];
}
