/*
 * Lays out the dialog offered to a player short of chips: a gift picture, title and text above two
 * offers, free chips and a game with an advertisement. Build runs when a registered scene is made
 * and gathers the offers with their loading and failure views in one MiniGameCards, which the rest
 * of the class binds as a whole.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class ShopDialogScene
{
    private TouchView _dimTouch = null!;
    private AbstractButton _btnBack = null!;
    private LocalizedText _title = null!;
    private MiniGameCards _cards = null!;

    public static void Register() => SceneRegistry.Register<ShopDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        GiftStage.Gift(GiftStage.Build(card, height: 380), "Sprites/ChipsMany", 300);
        // The localized text on the title's object is kept so that SetTitle can replace this
        // default heading.
        _title = Kit.DialogTitle(card, StringId.MiniGamesTitle).Object.Get<LocalizedText>()!;
        Kit.DialogText(card, StringId.ShopDialogText);
        var offers = ShopParts.Offers(card);
        // Both cards are children of Content, while loader and failure view sit on the card beside
        // it, so hiding the offers need not hide them.
        _cards = new()
        {
            Content = offers,
            FreeChips = MiniGameShopCardView.BuildFreeChips(offers, ShopParts.OfferWidth),
            AdGame = MiniGameShopCardView.BuildAdGame(offers, ShopParts.OfferWidth),
            Loader = ShopParts.Loader(card),
            NotLoaded = ShopParts.NotLoaded(card),
        };
        _btnBack = Kit.DialogCloseButton(card, isOnStage: true);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
