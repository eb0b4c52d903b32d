/*
 * Makes room for an ad in a dialog: Build puts the ad widget at the bottom of the screen and gives
 * it a viewer that moves the card to the top while an ad is shown and back to the centre
 * afterwards.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Ads;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>The lower half of a dialog's screen, for a medium rectangle. The card makes room only while there is one.</summary>
internal sealed class MrecPlace(Transform card) : IMrecAdViewer
{
    private const float Width = 900;
    private const float Height = 750;
    private const float Margin = 72;

    public static MrecAdWidget Build(SceneObject parent, SceneObject card)
    {
        var place = new SceneObject("Mrec", Kit.Column(parent));
        place.Transform.Place(new(0.5f, 0), Width, Height, 0, Margin);
        return place.Add<MrecAdWidget>(widget => widget.Viewer = new MrecPlace(card.Transform));
    }

    /// <summary>
    /// Hangs the card 72 below the top edge, the same margin the ad has at the bottom.
    /// </summary>
    public void OnMrecShown(string placement) => Pin(new(0.5f, 1), -Margin);

    public void OnMrecClosed(string placement) => Pin(new(0.5f), 0);

    /// <summary>
    /// Passes the card's present width and height back in, so only its position changes.
    /// </summary>
    private void Pin(Vector2 at, float offset) => card.Place(at, card.Width, card.Height, 0, offset);
}
