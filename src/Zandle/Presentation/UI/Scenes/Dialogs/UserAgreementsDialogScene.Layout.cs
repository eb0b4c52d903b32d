/*
 * Builds the card that asks for consent and keeps its text and accept button, which BindView later
 * wires to the presenter. Register gives the scene registry the delegate that runs Build.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class UserAgreementsDialogScene
{
    private TextLinkButton _text = null!;
    private AbstractButton _btnAccept = null!;

    public static void Register() => SceneRegistry.Register<UserAgreementsDialogScene>(static scene => scene.Build());

    /// <remarks>Nothing is covered: the card lies below the game's name, which stays in the light.</remarks>
    private void Build()
    {
        var card = Kit.DialogCard(Object);
        (card.Transform.AnchorMin, card.Transform.AnchorMax, card.Transform.Pivot) = (new(0.5f, 0), new(0.5f, 0), new(0.5f, 0));
        // Anchors and pivot lie at the bottom centre, so the card's lower edge stays 80 units
        // above the parent's, and a longer text makes the card grow upwards.
        card.Transform.AnchoredPosition = new(0, 80);
        Kit.DialogTitle(card, StringId.UserAgreementsDialogTitle);
        _text = TextLinkButton.Build(card);
        _btnAccept = Kit.PrimaryButton(card, StringId.AcceptButton);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
