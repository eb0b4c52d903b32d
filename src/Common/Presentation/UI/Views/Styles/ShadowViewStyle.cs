/*
 * Supplies the one shadow colour that both ShadowView and ShadowGradientView read; they put their
 * own alpha in place of its alpha.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="ShadowView"/>.</summary>
public sealed class ShadowViewStyle : Style
{
    public Color ShadowColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.ShadowViewShadowColor, ShadowColor),
    ];
}
