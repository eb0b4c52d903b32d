/*
 * Pairs four colours, from primary to accent, with the environment ids of the player's game view.
 * The types are all alike, so a swapped pair would compile and show only as wrong colours on
 * screen.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="PlayerGameView"/>.</summary>
public sealed class PlayerGameViewStyle : Style
{
    public Color PrimaryColor { get; set; }

    public Color SecondaryColor { get; set; }

    public Color TertiaryColor { get; set; }

    public Color AccentColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PlayerGameViewPrimaryColor, PrimaryColor),
        new(EnvironmentPropertyId.PlayerGameViewSecondaryColor, SecondaryColor),
        new(EnvironmentPropertyId.PlayerGameViewTertiaryColor, TertiaryColor),
        new(EnvironmentPropertyId.PlayerGameViewAccentColor, AccentColor),
    ];
}
