/*
 * Builds the widgets of the revive dialog and keeps those that the scene needs later. Register
 * hands the scene registry a delegate that runs Build on a scene. Build sets the fields that
 * BindView attaches clicks to and that the countdown writes to, so it has to run before either.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class ReviveGameDialogScene
{
    private AbstractButton _btnPositive = null!;
    private AbstractButton _btnNegative = null!;
    private AbstractButton _btnCancel = null!;
    private CountdownTimerView _countdownTimer = null!;

    public static void Register() => SceneRegistry.Register<ReviveGameDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.GameOutOfMovesTitle);
        _countdownTimer = Countdown(card);
        Kit.DialogText(card, StringId.GameReviveTitle);
        _btnPositive = Kit.PrimaryButton(card, StringId.WatchButton, Icons.Video);
        _btnNegative = Kit.TextButton(card, StringId.NoButton);
        _btnCancel = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static CountdownTimerView Countdown(SceneObject card)
    {
        const float diameter = 250;
        const float thickness = 20;
        var ring = Kit.Ring(card, diameter, thickness, Palette.Reward);
        // The ring starts full, which matches the share of time left before the first tick.
        ring.SetProgress(1);
        // The marker is a child of this object, and the timer view gets the parent's transform as
        // its EndCorner, not the marker's own.
        var end = new SceneObject("End", ring.Object);
        var marker = Kit.Surface(end, Palette.Reward);
        // The marker is a square of 20 by 20, as wide as the ring's stroke, at the middle of the
        // top edge.
        marker.Transform.Place(new(0.5f, 1), thickness, thickness);
        var number = Kit.Text(ring.Object, string.Empty, Kit.FontSize.Score, FontFace.Bold);
        return ring.Object.Add<CountdownTimerView>(view => (view.Text, view.Progress, view.EndCorner) = (number, ring.Fill, end.Transform));
    }
}
