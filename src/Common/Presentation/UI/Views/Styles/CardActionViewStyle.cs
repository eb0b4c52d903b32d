/*
 * Turns three colours of a theme into environment properties under the CardActionView ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="CardActionView"/>.</summary>
public sealed class CardActionViewStyle : Style
{
    public Color OutlineColor { get; set; }

    public Color BackgroundColor { get; set; }

    public Color ContentColor { get; set; }

    /// <summary>
    /// The list is built anew at each call with the values of that moment, so a colour changed
    /// later needs another call.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.CardActionViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.CardActionViewContentColor, ContentColor),
        new(EnvironmentPropertyId.CardActionViewOutlineColor, OutlineColor),
    ];
}
