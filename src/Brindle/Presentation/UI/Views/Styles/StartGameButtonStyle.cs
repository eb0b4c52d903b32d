/*
 * Pairs the start button's icon background, price background and text colours with their
 * environment ids. The list's order differs from that of the properties, which does not matter to
 * the pairing, as each value stands beside its id.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="StartGameButton"/>.</summary>
public sealed class StartGameButtonStyle : Style
{
    public Color IconBackgroundColor { get; set; }

    public Color TextColor { get; set; }

    public Color PriceBackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.StartGameButtonIconBackgroundColor, IconBackgroundColor),
        new(EnvironmentPropertyId.StartGameButtonPriceBackgroundColor, PriceBackgroundColor),
        new(EnvironmentPropertyId.StartGameButtonTextColor, TextColor),
    ];
}
