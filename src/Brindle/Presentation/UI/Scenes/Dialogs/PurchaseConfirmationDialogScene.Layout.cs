/*
 * Lays out the purchase question: a title, an enlarged style preview, and the buttons to buy,
 * cancel and close. Two previews, one for application styles and one for dice styles, share the
 * same stage and start hidden. The other half of the class shows the one that suits the item.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class PurchaseConfirmationDialogScene
{
    private const float PreviewScale = 1.5f;

    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnCancel = null!;
    private AbstractButton _btnBuy = null!;
    private StylePreviewView _applicationStyleView = null!;
    private StylePreviewView _brindleStyleView = null!;

    public static void Register() => SceneRegistry.Register<PurchaseConfirmationDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.StyleBuyTitle).Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);
        var stage = new SceneObject("Preview", card);
        // Reserves the enlarged size, 1.5 times the preview's width and height, because the scale
        // is applied to the preview itself and the card must keep enough room for it.
        stage.Add<LayoutElement>(static element => element.PreferredSize = new(StylePreviewView.Width * PreviewScale, StylePreviewView.Height * PreviewScale));
        _applicationStyleView = Enlarge(ApplicationStylePreviewView.Build(stage));
        _brindleStyleView = Enlarge(DiceStylePreviewView.Build(stage));
        _btnBuy = Kit.PrimaryButton(card, StringId.BuyButton);
        _btnCancel = Kit.TextButton(card, StringId.CancelButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>
    /// Scales the preview in its plane, leaving depth at 1, and hides it. It returns the same
    /// object, so building and assigning fit in one expression.
    /// </summary>
    private static StylePreviewView Enlarge(StylePreviewView preview)
    {
        preview.Transform.LocalScale = new Vector3(PreviewScale, PreviewScale, 1);
        preview.Object.SetActive(false);
        return preview;
    }
}
