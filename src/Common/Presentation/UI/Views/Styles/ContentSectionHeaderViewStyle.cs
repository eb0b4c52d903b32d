/*
 * Turns the four colours of a section header into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="ContentSectionHeaderView"/>.</summary>
public sealed class ContentSectionHeaderViewStyle : Style
{
    public Color BackgroundColor { get; set; }

    public Color OutlineColor { get; set; }

    public Color TextColor { get; set; }

    public Color DecorColor { get; set; }

    /// <summary>
    /// The ids begin with ContentSectionHeader, without the View of the class name, so a search for
    /// the class name does not find them. Each colour must stand beside its own id, as nothing else
    /// ties the two together.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.ContentSectionHeaderBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.ContentSectionHeaderOutlineColor, OutlineColor),
        new(EnvironmentPropertyId.ContentSectionHeaderTextColor, TextColor),
        new(EnvironmentPropertyId.ContentSectionHeaderDecorColor, DecorColor),
    ];
}
