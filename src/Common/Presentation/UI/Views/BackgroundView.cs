/*
 * Shows the environment's background sprite in Image and fetches it again when a relevant part of
 * the environment changes.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The theme's picture behind a screen.</summary>
public class BackgroundView : View
{
    public Image Image { get; set; } = null!;

    public Sprite? BackgroundSprite => Image.Sprite;

    public override void Invalidate() => Image.Sprite = GetEnvironmentSprite(EnvironmentPropertyId.BackgroundSprite);

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        // Besides its own style group, a change of the application preview also replaces the
        // picture.
        if (eventArgs.Concerns(StyleGroupId.BackgroundView) || eventArgs.GroupId == StyleGroupId.ApplicationPreview)
            Invalidate();
    }
}
