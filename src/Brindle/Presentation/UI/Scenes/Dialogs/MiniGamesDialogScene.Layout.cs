/*
 * Builds a dialog with three offer cards, a spinner and a notice for failed loading. They are
 * gathered in one MiniGameCards object, which the other half of the class binds to the presenter.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class MiniGamesDialogScene
{
    private const float CardWidth = Kit.DialogWidth - 96;
    private const float Spacing = 28;

    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private MiniGameCards _cards = null!;

    public static void Register() => SceneRegistry.Register<MiniGamesDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        // Narrower than the cards, which are Kit.DialogWidth - 96 wide.
        Kit.DialogTitle(card, StringId.MiniGamesTitle).Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);

        // As high while it loads as it will be, so that the dialog doesn't jump.
        var place = new SceneObject("Place", card);
        // Three cards and the two gaps between them make 3 * Height + 56. A fourth card would need
        // 4 and 3 here.
        place.Add<LayoutElement>(static element => element.PreferredSize = new(CardWidth, 3 * MiniGameShopCardView.Height + 2 * Spacing));
        var offers = new SceneObject("Content", place);
        offers.Add<ColumnLayout>(static column => column.Spacing = Spacing);
        // The spinner and the notice hang on the place, not on the offers, so they can be seen
        // while Content is switched off. The three cards are appended to the column in the order
        // written here.
        _cards = new()
        {
            Content = offers,
            FreeChips = MiniGameShopCardView.BuildFreeChips(offers, CardWidth),
            Jackpot = MiniGameShopCardView.BuildJackpot(offers, CardWidth),
            AdGame = MiniGameShopCardView.BuildAdGame(offers, CardWidth),
            Loader = Kit.Spinner(place).Object,
            NotLoaded = ShopParts.NotLoaded(place),
        };
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
