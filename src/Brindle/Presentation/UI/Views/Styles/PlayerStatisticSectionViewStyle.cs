/*
 * Pairs the divider, header, value and background colours of a statistics section with their
 * environment ids. The list is a snapshot: setting a colour afterwards changes the style but not
 * the lists already returned, so set the colours before asking for it.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="PlayerStatisticSectionView"/>.</summary>
public sealed class PlayerStatisticSectionViewStyle : Style
{
    public Color DividerColor { get; set; }

    public Color HeaderColor { get; set; }

    public Color ValueColor { get; set; }

    public Color BackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PlayerStatisticSectionViewDividerColor, DividerColor),
        new(EnvironmentPropertyId.PlayerStatisticSectionViewHeaderColor, HeaderColor),
        new(EnvironmentPropertyId.PlayerStatisticSectionViewValueColor, ValueColor),
        new(EnvironmentPropertyId.PlayerStatisticSectionViewBackgroundColor, BackgroundColor),
    ];
}
