/*
 * Pairs the background and text colours of a statistic item with their environment ids. A colour
 * the theme leaves out is still listed, with the default value of Color.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="GameStatisticItemView"/>.</summary>
public sealed class GameStatisticItemViewStyle : Style
{
    public Color TextColor { get; set; }

    public Color BackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.GameStatisticItemViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.GameStatisticItemViewTextColor, TextColor),
    ];
}
