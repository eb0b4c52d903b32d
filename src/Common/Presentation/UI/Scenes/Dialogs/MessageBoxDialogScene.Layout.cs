using System.Numerics;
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
        Title = Kit.DialogTitle(card, string.Empty).Object.Get<LocalizedText>()!;
        Message = Kit.DialogText(card, string.Empty).Object.Get<LocalizedText>()!;
        BtnPositive = Kit.PrimaryButton(card, string.Empty);
        BtnNegative = Kit.TextButton(card, string.Empty);

        var cancel = Kit.RoundButton(card, Icons.Close, 80);
        BtnCancel = cancel;
        cancel.Object.Get<LayoutElement>()!.Ignore = true;
        cancel.Transform.Place(Vector2.One, 80, 80, -64, -64);
        shade.OnTouchListener = _ => Presenter.OnBtnCancelClick();
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
