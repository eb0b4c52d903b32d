/*
 * Pairs two colours with the environment ids of the balance layout. Each call builds a new list
 * from the current values, so a colour changed later is missing from lists already handed out.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="BalanceLayout"/>.</summary>
public sealed class BalanceLayoutStyle : Style
{
    public Color OutlineColor { get; set; }

    public Color BackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.BalanceLayoutOutlineColor, OutlineColor),
        new(EnvironmentPropertyId.BalanceLayoutBackgroundColor, BackgroundColor),
    ];
}
