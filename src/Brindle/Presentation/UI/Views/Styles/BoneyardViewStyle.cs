/*
 * Pairs four colours with the boneyard's environment ids. The list can be used alone, and
 * DiceViewStyle also appends it to its own when it holds a boneyard style, so an entry added here
 * reaches the tile themes too.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>The boneyard's colours.</summary>
public sealed class BoneyardViewStyle : Style
{
    public Color ShadowColor { get; set; }

    public Color BackgroundColor { get; set; }

    public Color PrimaryColor { get; set; }

    public Color SecondaryColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.BoneyardViewShadowColor, ShadowColor),
        new(EnvironmentPropertyId.BoneyardViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.BoneyardViewPrimaryColor, PrimaryColor),
        new(EnvironmentPropertyId.BoneyardViewSecondaryColor, SecondaryColor),
    ];
}
