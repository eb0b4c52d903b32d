/*
 * Pairs the item's background, the outline gradient and two separate user colours with their
 * environment ids, in a list built anew at each call.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="PlayerItemView"/>.</summary>
public sealed class PlayerItemViewStyle : Style
{
    public Color ItemBackgroundColor { get; set; }

    /// <summary>
    /// White at both ends until a theme sets it, so the list has a gradient to carry; the plain
    /// colours need no such start.
    /// </summary>
    public ColorGradient OutlineGradient { get; set; } = new(Color.White, Color.White);

    public Color UserBackgroundColor { get; set; }

    public Color UserOutlineColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PlayerItemViewItemBackgroundColor, ItemBackgroundColor),
        new(EnvironmentPropertyId.PlayerItemViewOutlineGradient, OutlineGradient),
        new(EnvironmentPropertyId.PlayerItemViewUserBackgroundColor, UserBackgroundColor),
        new(EnvironmentPropertyId.PlayerItemViewUserOutlineColor, UserOutlineColor),
    ];
}
