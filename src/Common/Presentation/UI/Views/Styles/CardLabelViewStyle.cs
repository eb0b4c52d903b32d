/*
 * Turns a card label's outline, background and text colours into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="CardLabelView"/>.</summary>
public sealed class CardLabelViewStyle : Style
{
    public Color OutlineColor { get; set; }

    public Color BackgroundColor { get; set; }

    public Color TextColor { get; set; }

    /// <summary>
    /// A colour added to this class reaches the environment only with an id and an entry of its own
    /// here.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.CardLabelViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.CardLabelViewOutlineColor, OutlineColor),
        new(EnvironmentPropertyId.CardLabelViewTextColor, TextColor),
    ];
}
