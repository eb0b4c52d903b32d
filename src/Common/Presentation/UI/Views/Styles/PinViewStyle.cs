/*
 * Hands out the pins' gradient as an environment property; it is white to white until a theme sets
 * it.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of the tile game's pins.</summary>
public sealed class PinViewStyle : Style
{
    public ColorGradient PinGradient { get; set; } = new(Color.White, Color.White);

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PinViewPinGradient, PinGradient),
    ];
}
