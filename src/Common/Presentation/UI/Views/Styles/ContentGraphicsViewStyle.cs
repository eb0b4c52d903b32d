/*
 * Hands out a single colour for content graphics as an environment property.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="ContentGraphicsView"/>.</summary>
public sealed class ContentGraphicsViewStyle : Style
{
    public Color ContentColor { get; set; }

    /// <summary>
    /// The colour is read at the call, not when the style is made.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.ContentGraphicsViewContentColor, ContentColor),
    ];
}
