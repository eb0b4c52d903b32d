/*
 * Turns a tab button's colours for the active and the idle state into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="TabButtonView"/>.</summary>
public sealed class TabButtonViewStyle : Style
{
    public Color ActiveTextColor { get; set; }

    public Color ActiveTabColor { get; set; }

    public Color IdleTextColor { get; set; }

    /// <summary>
    /// The idle state has a text colour only; ActiveTabColor has no idle counterpart among these
    /// entries.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.TabButtonViewActiveTabColor, ActiveTabColor),
        new(EnvironmentPropertyId.TabButtonViewActiveTextColor, ActiveTextColor),
        new(EnvironmentPropertyId.TabButtonViewIdleTextColor, IdleTextColor),
    ];
}
