/*
 * Hands out the one content colour of an empty view as an environment property, read anew at each
 * call.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="EmptyView"/>.</summary>
public sealed class EmptyViewStyle : Style
{
    public Color ContentColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.EmptyViewContentColor, ContentColor),
    ];
}
