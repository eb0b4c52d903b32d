/*
 * Pairs the outline and background colours of the statistics overview with their own environment
 * ids, apart from those of the sections, which PlayerStatisticSectionViewStyle supplies under
 * different ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="PlayerStatisticsOverviewView"/>.</summary>
public sealed class PlayerStatisticsOverviewViewStyle : Style
{
    public Color OutlineColor { get; set; }

    public Color BackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.PlayerStatisticsOverviewViewOutlineColor, OutlineColor),
        new(EnvironmentPropertyId.PlayerStatisticsOverviewViewBackgroundColor, BackgroundColor),
    ];
}
