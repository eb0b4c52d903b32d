using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>What the tiles look like, and the boneyard that goes with them.</summary>
public sealed class DiceViewStyle : Style
{
    public required Sprite ForegroundSprite { get; set; }

    public required Sprite BackgroundSprite { get; set; }

    public float ShadowOffset { get; set; }

    public float ShadowBorderWidth { get; set; }

    /// <summary>The tile's sides, from which their lighter and darker layers are mixed.</summary>
    public Color ShadowColor { get; set; }

    /// <summary>The veil over a tile that cannot be played.</summary>
    public Color DisabledColor { get; set; }

    public required Sprite DotSprite { get; set; }

    /// <summary>A pip for each number from one to six, or none.</summary>
    public object[] DotsOverridenSprites { get; set; } = [];

    public BoneyardViewStyle? BoneyardStyle { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.DiceForegroundSprite, ForegroundSprite),
        new(EnvironmentPropertyId.DiceBackgroundSprite, BackgroundSprite),
        new(EnvironmentPropertyId.DiceShadowOffset, ShadowOffset),
        new(EnvironmentPropertyId.DiceShadowBorderWidth, ShadowBorderWidth),
        new(EnvironmentPropertyId.DiceShadowColor, ShadowColor),
        new(EnvironmentPropertyId.DiceDisabledColor, DisabledColor),
        new(EnvironmentPropertyId.DiceDotSprite, DotSprite),
        new(EnvironmentPropertyId.DiceDotOverrideSprites, DotsOverridenSprites),
        .. BoneyardStyle?.GetEnvironmentProperties() ?? [],
    ];
}
