/*
 * Pairs a zone header's background and foreground colours with their environment ids. A new
 * property takes effect through this style only once it is also listed in
 * GetEnvironmentProperties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="LeagueZoneHeaderView"/>.</summary>
public sealed class LeagueZoneHeaderViewStyle : Style
{
    public Color BackgroundColor { get; set; }

    public Color ForegroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.LeagueZoneHeaderViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.LeagueZoneHeaderViewForegroundColor, ForegroundColor),
    ];
}
