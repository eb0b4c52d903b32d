/*
 * Builds the dialog's objects and fills the fields that the rest of the class works with. Register
 * gives the scene registry a callback that runs Build on a scene, so the fields hold null until
 * that callback has run. Build also sets the pair of transitions with which the card comes and
 * goes.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class NotEnoughBalanceDialogScene
{
    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private SceneObject _content = null!;
    private SceneObject _loader = null!;
    private MiniGameShopCardView _adGameCard = null!;
    private MiniGameShopCardView _goToShopCard = null!;

    public static void Register() => SceneRegistry.Register<NotEnoughBalanceDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        GiftStage.Gift(GiftStage.Build(card, height: 380), "Sprites/Chip", 260);
        Kit.DialogTitle(card, StringId.ChipsShortTitle);
        _content = ShopParts.Offers(card);
        // Both offers are children of _content, so switching that one object hides or shows the
        // pair. The loader hangs from the card instead and can stay visible while they are hidden.
        _adGameCard = MiniGameShopCardView.BuildAdGame(_content, ShopParts.OfferWidth);
        _goToShopCard = MiniGameShopCardView.Build(_content, "Sprites/ChipsMany", StringId.MenuShop, StringId.OpenButton, ShopParts.OfferWidth);
        _loader = ShopParts.Loader(card);
        _btnClose = Kit.DialogCloseButton(card, isOnStage: true);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
