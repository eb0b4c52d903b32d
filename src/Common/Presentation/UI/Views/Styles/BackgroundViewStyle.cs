/*
 * Hands out a theme's background sprite as an environment property; the sprite is required, since
 * there is no default for it.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="BackgroundView"/>.</summary>
public sealed class BackgroundViewStyle : Style
{
    public required Sprite BackgroundSprite { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.BackgroundSprite, BackgroundSprite),
    ];
}
