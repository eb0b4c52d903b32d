/*
 * Builds the card game that follows an ad: an opaque ground with a glow, the light, three cards, a
 * loader, a top bar with avatar and balance, and two buttons. Light, cards, loader and top bar are
 * each wrapped in a FadingPart, so that the state routines can fade them independently. Title and
 * extra prize share one place, as do the two indicators of the loader, and the states switch
 * between them. Build creates the parts in the order in which they are to lie on one another.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class AdMiniGameDialogScene
{
    private const float CardsDistance = 334;
    private const float CardsTilt = 5;
    private const float AvatarSize = 96;

    /// <summary>
    /// The length sets how many cards are built, but the placing in BuildCards is centred on the
    /// second of three, so another number needs new arithmetic there.
    /// </summary>
    private readonly AdPrizeCardView[] _cards = new AdPrizeCardView[3];

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnCancel = null!;
    private AbstractButton _btnWatchAgain = null!;
    private ImageView _avatar = null!;
    private BalanceView _balance = null!;
    private SceneObject _title = null!;
    private SceneObject _extraPrize = null!;
    private ImageView _extraPrizeIcon = null!;
    private TextLabel _extraPrizeAmount = null!;
    private SceneObject _indicatorNoConnection = null!;
    private SceneObject _indicatorWaiting = null!;
    private FadingPart _content = null!;
    private FadingPart _loader = null!;
    private FadingPart _topBar = null!;
    private FadingPart _light = null!;

    public static void Register() => SceneRegistry.Register<AdMiniGameDialogScene>(static scene => scene.Build());

    private void Build()
    {
        // Made fully opaque and set to catch the pointer, so that the scene beneath is neither
        // seen nor touched.
        Kit.Surface(Object, Palette.Shade.WithAlpha(1), 0, "Ground").CatchesPointer = true;
        // Both ends use the colour of the middle with no opacity, so the glow goes from 0 to 0.6
        // and back without a change of hue.
        var (edge, middle) = (Palette.PrimaryLip.WithAlpha(0), Palette.PrimaryLip.WithAlpha(0.6f));
        Kit.Surface(Object, Color.White, 0, "Glow").Gradient = new(new(0, edge), new(0.5f, middle), new(1, edge));
        var light = new SceneObject("LightPlace", Object);
        Kit.Light(light, 2300, 0);
        _light = new(light);
        BuildCards();
        BuildLoader();
        BuildTopBar(Kit.Column(Object));
        BuildButtons();
        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(Object);
    }

    private void BuildCards()
    {
        var content = new SceneObject("Cards", Object);
        _title = Kit.Text(content, StringId.CardsPickTitle, Kit.FontSize.Title, FontFace.Bold, Palette.OnColor).Object;
        _title.Transform.Center(Kit.ContentWidth, 90, 0, 400);
        BuildExtraPrize(content);
        var table = new SceneObject("Table", content);
        // The cards spread from the middle one: index 0 gets x -334 and tilt 5, index 1 gets 0 and
        // 0, index 2 gets 334 and tilt -5.
        for (var i = 0; i < _cards.Length; i++)
            _cards[i] = AdPrizeCardView.Build(table, (i - 1) * CardsDistance, (1 - i) * CardsTilt);
        _content = new(content);
    }

    private void BuildExtraPrize(SceneObject content)
    {
        _extraPrize = Kit.Surface(content, Palette.Card, name: "ExtraPrize").Object;
        Kit.FitWidth(_extraPrize, 88, 160, 400, 30);
        _extraPrize.Get<RowLayout>()!.Spacing = 16;
        // This is the title's place as well, 400 from the centre. SetCardChoiceState shows the
        // title and hides the prize, and SetResultState does the reverse.
        _extraPrize.Transform.Center(160, 88, 0, 400);
        _extraPrizeIcon = Kit.Picture(_extraPrize, 58, 58);
        _extraPrizeAmount = Kit.Text(_extraPrize, string.Empty, Kit.FontSize.Button, FontFace.Bold, Palette.RewardInk);
        // Stays hidden until a result is shown, and then appears only if SetExtraPrize was called.
        _extraPrize.SetActive(false);
    }

    private void BuildLoader()
    {
        var loader = new SceneObject("Loader", Object);
        _indicatorWaiting = new SceneObject("Waiting", loader);
        Kit.Spinner(_indicatorWaiting).Transform.Center(96, 96, 0, 60);
        Kit.Text(_indicatorWaiting, StringId.CardsWaitText, color: Palette.OnColor).Transform.Center(Kit.ContentWidth, 60, 0, -70);

        _indicatorNoConnection = new SceneObject("NoConnection", loader);
        Kit.Icon(_indicatorNoConnection, Icons.Offline, 120, Palette.OnColor).Transform.Center(120, 120, 0, 190);
        var text = Kit.Text(_indicatorNoConnection, StringId.CardsOfflineText, color: Palette.OnColor);
        text.Wrap = true;
        text.Transform.Center(800, 200, 0, 10);
        // Belongs to the offline indicator and so appears and vanishes with it; its click reaches
        // the same presenter method as the close button.
        _btnCancel = LightTextButton(_indicatorNoConnection, StringId.CancelButton);
        _btnCancel.Transform.Center(800, 110, 0, -200);
        // Waiting is the first thing to show; SetLostServerConnectionWarningVisible later keeps
        // exactly one of the two indicators active.
        _indicatorNoConnection.SetActive(false);
        _loader = new(loader);
    }

    private void BuildTopBar(SceneObject column)
    {
        var bar = new SceneObject("TopBar", column);
        bar.Transform.Top(Kit.HeaderHeight);
        _avatar = Kit.Avatar(bar, AvatarSize);
        _avatar.Transform.Place(new(0, 0.5f), AvatarSize, AvatarSize);
        _balance = BalanceView.Build(bar, Icons.Chip);
        _balance.SetBtnAddVisible(false);
        _balance.Transform.Place(new(1, 0.5f), 180, 88);
        _topBar = new(bar);
    }

    private void BuildButtons()
    {
        _btnWatchAgain = Kit.PrimaryButton(Object, StringId.WatchAgainButton, Icons.Video);
        _btnWatchAgain.Transform.Center(720, 146, 0, -440);
        _btnClose = LightTextButton(Object, StringId.CloseButton);
        _btnClose.Transform.Center(720, 110, 0, -600);
        // Both buttons get enter and exit animations but begin hidden, flag and object alike. From
        // then on the state routines show and hide them.
        foreach (var button in (AbstractButton[])[_btnWatchAgain, _btnClose])
        {
            (button.EnterAnimation, button.ExitAnimation) = (Motions.Enter(Object, button.Object), Motions.Exit(Object, button.Object));
            button.IsVisible = false;
            button.Object.SetActive(false);
        }
    }

    /// <summary>On the dark ground.</summary>
    private static RegularButton LightTextButton(SceneObject parent, KitText text)
    {
        var button = Kit.TextButton(parent, text);
        // The colour is changed on a button that is already built, hence the Refresh after it.
        button.ButtonColors.ContentColor = Palette.OnColor;
        button.Refresh();
        return button;
    }
}
