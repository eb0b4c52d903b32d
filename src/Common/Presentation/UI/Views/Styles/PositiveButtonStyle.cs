/*
 * Turns a positive button's gradient and three colours into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="PositiveButton"/>.</summary>
public sealed class PositiveButtonStyle : Style
{
    public Color IconColor { get; set; }

    public Color IconUnderlayColor { get; set; }

    public Color ContentColor { get; set; }

    /// <summary>
    /// White to white until set, so that the entry below does not carry null.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    /// <summary>
    /// Each call makes new entries from the present values; setting a colour afterwards does not
    /// alter a list already handed out.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PositiveButtonBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.PositiveButtonContentColor, ContentColor),
        new(EnvironmentPropertyId.PositiveButtonIconColor, IconColor),
        new(EnvironmentPropertyId.PositiveButtonIconUnderlayColor, IconUnderlayColor),
    ];
}
