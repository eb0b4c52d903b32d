/*
 * Builds a shade with one message card on it, which is used again for each message, and the
 * animations that bring the card in and out. The shade lies outside the animated place, so only
 * the card moves between two messages.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class InboxDialogScene
{
    private readonly Template<PrizeBigView> _rewardViewRef = new(PrizeBigView.Build);

    private AbstractButton _btnClose = null!;
    private InboxMessageView _messageView = null!;
    private AbstractAnimation _messageFirstEnterAnimation = null!;
    private AbstractAnimation _messageEnterAnimation = null!;
    private AbstractAnimation _messageExitAnimation = null!;

    public static void Register() => SceneRegistry.Register<InboxDialogScene>(static scene => scene.Build());

    /// <summary>The card comes with its first message.</summary>
    private void Build()
    {
        Kit.Shade(Object);
        var place = new SceneObject("Message", Object);
        place.Transform.Fill();
        var card = Kit.DialogCard(place);
        _messageView = InboxMessageView.Build(place, card);
        // The button belongs to the card and so comes and goes with it.
        _btnClose = Kit.DialogCloseButton(card, isOnStage: true);
        _messageFirstEnterAnimation = Motions.Enter(Object, place, 0.3f);
        _messageEnterAnimation = Motions.Enter(Object, place, 0.22f, 0.94f);
        _messageExitAnimation = Motions.Exit(Object, place);
        // Hidden until ShowIncomingMessage switches it on, so the dialog opens with the shade
        // alone and no empty card.
        place.SetActive(false);
        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(Object);
    }
}
