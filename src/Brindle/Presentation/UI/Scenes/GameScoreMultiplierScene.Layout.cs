/*
 * Builds the objects of the score wheel scene and keeps references to those that change later.
 * Register gives the registry a builder that runs Build on the scene; Build lays out the header,
 * the two text lines, the wheel with its zooms and, through BuildFooter, the buttons. The fields
 * stay null or empty until then, so whatever shows, hides or binds these objects needs Build to
 * have finished.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Roulette;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class GameScoreMultiplierScene
{
    private const float ButtonSize = 96;
    private const float StageHeight = 1600;
    private const float WheelTop = 290;
    /// <summary>
    /// Holds a spin button of 150 at the top and the skip button of 110 at the bottom, which leaves
    /// 300 - 150 - 110 = 40 between them.
    /// </summary>
    private const float FooterHeight = 300;
    private const float SpinButtonWidth = 720;
    private const float SpinButtonHeight = 150;

    /// <summary>
    /// ShowWayOut tells close from skip buttons by comparing array references, so after Build this
    /// field and _btnsSkip must hold different arrays.
    /// </summary>
    private AbstractButton[] _btnsClose = [];
    private AbstractButton[] _btnsSkip = [];
    private AbstractButton _btnStartGame = null!;
    private AbstractButton _btnFreeSpin = null!;
    private AbstractButton _btnPaidSpin = null!;
    private AbstractButton _btnAdSpin = null!;
    private SceneObject _footer = null!;
    private SceneObject _loader = null!;
    private AvatarView _avatarView = null!;
    private BalanceView _balanceView = null!;
    private RouletteView _rouletteView = null!;
    private AbstractAnimation _spinStartAnimation = null!;
    private AbstractAnimation _spinEndAnimation = null!;
    private LocalizedText _title = null!;
    private LocalizedText _subtitle = null!;
    private TextLabel _paidSpinPrice = null!;

    public static void Register() => SceneRegistry.Register<GameScoreMultiplierScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        var column = Kit.Column(content);
        var header = Kit.Header(column, string.Empty);
        _btnsClose = [Kit.HeaderButton(header, Icons.Close, 0)];
        _avatarView = AvatarView.Build(header, ButtonSize, isButton: true);
        _avatarView.Transform.Place(new(1, 0.5f), ButtonSize, ButtonSize);
        _balanceView = BalanceView.Build(header, Icons.Chip);
        // The balance ends 96 + 28 = 124 left of the header's right edge, clear of the avatar.
        _balanceView.Transform.Place(new(1, 0.5f), 180, 88, -ButtonSize - 28);

        var place = new SceneObject("Place", column);
        place.Transform.Fill(top: Kit.HeaderHeight);
        var stage = new SceneObject("Stage", place);
        stage.Transform.Center(Kit.ContentWidth, StageHeight);
        _title = Line(stage, StringId.ScoreWheelTitle, 24, 84, Kit.FontSize.Title, FontFace.Bold, Palette.Ink);
        _subtitle = Line(stage, StringId.ScoreWheelText, 108, 60, Kit.FontSize.Body, FontFace.Regular, Palette.MutedInk);
        var wheel = new SceneObject("Wheel", stage);
        wheel.Transform.Place(new(0.5f, 1), RouletteView.Diameter, RouletteView.Diameter, 0, -WheelTop);
        // The confetti hangs on the content and not on the wheel object, so the zooms below do not
        // scale it.
        _rouletteView = RouletteView.Build(wheel, ConfettiView.Build(content));
        _spinStartAnimation = Zoom(wheel, 1, 1.03f);
        _spinEndAnimation = Zoom(wheel, 1.03f, 1);
        BuildFooter(stage);
    }

    private void BuildFooter(SceneObject stage)
    {
        _footer = new SceneObject("Footer", stage);
        _footer.Transform.Bottom(FooterHeight);
        // The four large buttons lie on the same spot, which works because ShowSpinButton leaves
        // one of them visible at a time. SpinButton reads _footer, so that must be set first.
        _btnFreeSpin = SpinButton(StringId.FreeSpinButton);
        _btnPaidSpin = SpinButton(StringId.SpinAgainButton);
        _paidSpinPrice = AddPrice(_btnPaidSpin);
        _btnAdSpin = SpinButton(StringId.SpinAgainButton, Icons.Video);
        _btnStartGame = SpinButton(StringId.StartGameButton);
        var skip = Kit.TextButton(_footer, StringId.StartGameButton);
        skip.Transform.Place(new(0.5f, 0), SpinButtonWidth, 110);
        _btnsSkip = [skip];

        // A sibling of the footer in the same band, so SetAdLoaderVisible can hide the footer
        // without hiding the spinner.
        _loader = new SceneObject("Loader", stage);
        _loader.Transform.Bottom(FooterHeight);
        Kit.Spinner(_loader);
    }

    private AbstractButton SpinButton(StringId text, string? icon = null)
    {
        var button = Kit.PrimaryButton(_footer, text, icon);
        button.Transform.Place(new(0.5f, 1), SpinButtonWidth, SpinButtonHeight);
        return button;
    }

    /// <summary>Puts the price beside the button's text.</summary>
    private static TextLabel AddPrice(AbstractButton button)
    {
        // Relies on the button having a child of this name; without it the next line would fail on
        // null.
        var content = button.Object.Find("Content")!;
        content.Add<RowLayout>(static row => (row.Spacing, row.StretchAcross) = (28, false));
        var price = Kit.Surface(content, Palette.PrimaryLip, name: "Price");
        Kit.FitWidth(price.Object, 76, 140, 260, 22);
        price.Object.Get<RowLayout>()!.Spacing = 12;
        Kit.Icon(price.Object, Icons.Chip, 50, Color.White);
        return Kit.Text(price.Object, string.Empty, Kit.FontSize.Body, FontFace.Bold, Palette.OnColor);
    }

    /// <summary>
    /// Lines are stacked by hand: the title runs from 24 to 24 + 84 = 108, which is where the
    /// subtitle begins.
    /// </summary>
    private static LocalizedText Line(SceneObject stage, StringId text, float top, float height, float size, FontFace face, Color color)
    {
        var label = Kit.Text(stage, text, size, face, color);
        label.Transform.Top(height, top);
        return label.Object.Get<LocalizedText>()!;
    }

    /// <summary>
    /// Starts from the given scale whatever the wheel's present one, because OverrideStartScale is
    /// set. Both zooms drive the same transform, so callers stop one before they play the other.
    /// </summary>
    private static ScaleAnimation Zoom(SceneObject wheel, float from, float to) => wheel.Add<ScaleAnimation>(animation =>
    {
        (animation.Target, animation.AnimationCurve) = (wheel.Transform, Curve.Ease(0.5f));
        animation.AnimationParams = new() { OverrideStartScale = true, StartScale = new(from, from, 1), EndScale = new(to, to, 1) };
    });
}
