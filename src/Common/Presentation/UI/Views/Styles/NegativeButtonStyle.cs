/*
 * Turns a negative button's gradient and three colours into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="NegativeButton"/>.</summary>
public sealed class NegativeButtonStyle : Style
{
    public Color IconColor { get; set; }

    public Color IconUnderlayColor { get; set; }

    public Color ContentColor { get; set; }

    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    /// <summary>
    /// The values match those of PositiveButtonStyle in kind but go out under NegativeButton ids,
    /// so the two buttons can be themed apart. A value added to one style does not appear in the
    /// other.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.NegativeButtonBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.NegativeButtonContentColor, ContentColor),
        new(EnvironmentPropertyId.NegativeButtonIconColor, IconColor),
        new(EnvironmentPropertyId.NegativeButtonIconUnderlayColor, IconUnderlayColor),
    ];
}
