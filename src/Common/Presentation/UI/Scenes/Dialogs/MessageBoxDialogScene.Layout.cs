/*
 * Builds the message box with a button for each role, including two for the positive answer, and
 * sets the properties through which the rest of the class reaches them.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class MessageBoxDialogScene
{
    public static void Register() => SceneRegistry.Register<MessageBoxDialogScene>(static scene => scene.Build());

    private void Build()
    {
        var shade = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var title = Kit.DialogTitle(card, string.Empty);
        title.Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);
        Title = title.Object.Get<LocalizedText>()!;
        Message = Kit.DialogText(card, string.Empty).Object.Get<LocalizedText>()!;
        // The ordinary button is the positive one until SetMessageBox knows whether the action is
        // destructive.
        BtnPositive = _btnAccept = Kit.PrimaryButton(card, string.Empty);
        _btnDestroy = Kit.DangerButton(card, string.Empty);
        BtnNegative = Kit.TextButton(card, string.Empty);
        BtnCancel = Kit.DialogCloseButton(card);
        // The shade is not kept in a field, so it is wired here instead of in BindView. Presenter
        // is read only when a touch comes, not while building.
        shade.OnTouchListener = _ => Presenter.OnBtnCancelClick();
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
