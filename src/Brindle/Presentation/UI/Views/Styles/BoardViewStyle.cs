/*
 * Pairs the board's shadow colour and two gradients with their environment ids, in a list built
 * anew at each call.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>The look of the table's cloth and its rim.</summary>
public sealed class BoardViewStyle : Style
{
    /// <summary>
    /// Starts white at both ends, as the background does, so a theme that sets no gradient still
    /// passes on a real one, not null.
    /// </summary>
    public ColorGradient OutlineGradient { get; set; } = new(Color.White, Color.White);

    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color ShadowColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.BoardViewShadowColor, ShadowColor),
        new(EnvironmentPropertyId.BoardViewOutlineGradient, OutlineGradient),
        new(EnvironmentPropertyId.BoardViewBackgroundGradient, BackgroundGradient),
    ];
}
