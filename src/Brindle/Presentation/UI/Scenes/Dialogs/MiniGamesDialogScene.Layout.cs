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
    private AbstractButton _btnRetry = null!;
    private SceneObject _content = null!;
    private SceneObject _emptyView = null!;
    private IndeterminateProgressBar _loader = null!;
    private MiniGameShopCardView _freeChipsCard = null!;
    private MiniGameShopCardView _jackpotCard = null!;
    private MiniGameShopCardView _adGameCard = null!;

    public static void Register() => SceneRegistry.Register<MiniGamesDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.MiniGamesTitle).Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);

        // As high while it loads as it will be, so that the dialog doesn't jump.
        var place = new SceneObject("Place", card);
        place.Add<LayoutElement>(static element => element.PreferredSize = new(CardWidth, 3 * MiniGameShopCardView.Height + 2 * Spacing));
        _loader = Kit.Spinner(place);
        (_emptyView, _btnRetry) = ShopParts.NotLoaded(place);
        _content = new SceneObject("Content", place);
        _content.Add<ColumnLayout>(static column => column.Spacing = Spacing);
        _freeChipsCard = MiniGameShopCardView.BuildFreeChips(_content, CardWidth);
        _jackpotCard = MiniGameShopCardView.BuildJackpot(_content, CardWidth);
        _adGameCard = MiniGameShopCardView.BuildAdGame(_content, CardWidth);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
