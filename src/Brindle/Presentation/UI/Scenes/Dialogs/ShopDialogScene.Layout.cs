using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class ShopDialogScene
{
    private TouchView _dimTouch = null!;
    private AbstractButton _btnBack = null!;
    private AbstractButton _btnRetry = null!;
    private LocalizedText _title = null!;
    private SceneObject _content = null!;
    private SceneObject _loadingIndicator = null!;
    private SceneObject _emptyView = null!;
    private MiniGameShopCardView _freeChipsCard = null!;
    private MiniGameShopCardView _adGameCard = null!;

    public static void Register() => SceneRegistry.Register<ShopDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        GiftStage.Gift(GiftStage.Build(card, height: 380), "Sprites/ChipsMany", 300);
        _title = Kit.DialogTitle(card, StringId.MiniGamesTitle).Object.Get<LocalizedText>()!;
        Kit.DialogText(card, StringId.ShopDialogText);
        _content = ShopParts.Offers(card);
        _freeChipsCard = MiniGameShopCardView.BuildFreeChips(_content, ShopParts.OfferWidth);
        _adGameCard = MiniGameShopCardView.BuildAdGame(_content, ShopParts.OfferWidth);
        _loadingIndicator = ShopParts.Loader(card);
        (_emptyView, _btnRetry) = ShopParts.NotLoaded(card);
        _btnBack = Kit.DialogCloseButton(card, isOnStage: true);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
