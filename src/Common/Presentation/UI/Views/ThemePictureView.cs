using Kestrova.Core.Environment;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The theme's picture on the ground of a screen. The packaged look has none: there the ground itself is enough.</summary>
public sealed class ThemePictureView : BackgroundView
{
    public override void Invalidate()
    {
        base.Invalidate();
        Image.Enabled = BackgroundSprite != EnvironmentAsset.Instance.Sprites.First(static sprite => sprite.PropertyId == EnvironmentPropertyId.BackgroundSprite).Value;
    }
}
