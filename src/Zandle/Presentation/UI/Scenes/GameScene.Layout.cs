/*
 * Builds the game screen with its board, header, hint buttons, banners, ads and test buttons, and
 * stores them in the fields that the rest of the class uses. Register hands Build to the registry
 * as a callback. Build makes the board, header and hints first, because behaviours made after them
 * take their views as arguments. Parts that only some games need, such as the daily icon, the
 * crystals, the record and the target, are built too but start switched off. The static helpers at
 * the end make the rows, groups and texts of the header.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Widgets.Ads;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class GameScene
{
    private const float Width = 1080;
    private const float Margin = 36;
    private const float HeaderHeight = 296;
    private const float HintsHeight = 262;
    private const float ProgressGap = 32;
    private const float HintButtonSize = 136;

    /// <summary>A record and a new stage may be announced at once, one above the other.</summary>
    private const float BannerOffset = 100;

    /// <summary>Long enough to read it and to look at the board once more.</summary>
    private const float OutOfMovesSeconds = 1;

    private const float RoundButtonSize = 104;
    /// <summary>
    /// What the two round buttons leave between them, each with a margin on both sides: 1080 - 2 *
    /// (104 + 72) = 728.
    /// </summary>
    private const float CenterWidth = Width - 2 * (RoundButtonSize + 2 * Margin);

    private readonly float _scoreSfxPitchMin = 1;
    private readonly float _scoreSfxPitchMax = 1.5f;
    private readonly int _scoreSfxPitchStepsCount = 12;

    private Template<GameBoardCellView> _gameBoardCellViewRef = null!;
    private Template<ScoreProjectileView> _scoreProjectileViewRef = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnSettings = null!;
    private GameBoardManager _gameBoard = null!;
    private ScoreProjectileManager _scoreProjectileManager = null!;
    private StageUpManager _stageUpManager = null!;
    private BestScoreManager _bestScoreManager = null!;
    private TextLabel _title = null!;
    private TextLabel _subtitle = null!;
    private NumericTextView _score = null!;
    private NumericTextView _bestScore = null!;
    private NumericTextView _stage = null!;
    private NumericTextView _headerTargetScore = null!;
    private NumericTextView _targetScore = null!;
    private SceneObject _targetScorePlacement = null!;
    private SceneObject _scorePlacement = null!;
    private SceneObject _bestScorePlacement = null!;
    private SceneObject _bestScoreContent = null!;
    private SceneObject _indicatorBestScore = null!;
    private SceneObject _dailyChallengeHeader = null!;
    private GameHintButton _btnAddNumbersHint = null!;
    private GameHintButton _btnLightbulbHint = null!;
    private GameHintButton _btnUndoHint = null!;
    private GameHintButton _btnBombHint = null!;
    private GameHintButton _btnSwapHint = null!;
    private GameHintButton _btnEraserHint = null!;
    private PointerView _addNumbersHintPointer = null!;
    private PointerView _lightbulbHintPointer = null!;
    private TooltipView _lightbulbHintTooltip = null!;
    private TooltipView _undoHintTooltip = null!;
    private ActiveHintTooltipView _activeHintTooltip = null!;
    private AddNumbersBonusScoreBehaviour _addNumbersBonusScoreBehaviour = null!;
    private BoardCellSwapBehaviour _boardCellSwapBehaviour = null!;
    private BombBlastView _bombBlast = null!;
    private BannerAdWidget _bannerAd = null!;
    private AdBreakView _adBreakView = null!;
    private HolidayEventsContentView _holidayEventsContentView = null!;
    private JourneyTargetCrystalsView _headerJourneyTargetCrystals = null!;
    private CollectedJourneyCrystalsBehaviour _collectedJourneyCrystalsBehaviour = null!;
    private JourneyTargetPreviewBehaviour _journeyTargetPreviewBehaviour = null!;
    private AbstractAnimation _outOfMovesAnimation = null!;
    private AbstractAnimation _gameResultTransition = null!;
    private AbstractAnimation _gameButtonsShowAnimation = null!;
    private AbstractAnimation _gameButtonsHideAnimation = null!;
    private AbstractButton _btnFinishGame = null!;
    private AbstractButton _btnFinishGameSuccessfully = null!;
    private AbstractButton _btnAutoCompleteGame = null!;
    private AbstractButton _btnAddGameTime = null!;
    private AbstractButton _btnAddGameScore = null!;

    /// <summary>
    /// Made anew from the fields at each read, so it holds the buttons only once BuildSandbox has
    /// run; read earlier, it would be an array of nulls.
    /// </summary>
    private AbstractButton[] SandboxButtons =>
        [_btnFinishGame, _btnFinishGameSuccessfully, _btnAutoCompleteGame, _btnAddGameTime, _btnAddGameScore];

    public static void Register() => SceneRegistry.Register<GameScene>(static scene => scene.Build());

    private void Build()
    {
        _holidayEventsContentView = HolidayTints(Kit.Background(Object));
        // The game's own parts go under this object, which the banner's widget receives as its
        // content. The background and the ad break hang on the scene's object and stay out of it.
        var aboveBanner = new SceneObject("AboveBanner", Object);
        var screen = Kit.Column(aboveBanner, Width);
        var board = new SceneObject("BoardArea", screen);
        // The board gets what the header and the hints leave: insets of 296 above, 262 below and
        // 36 at the sides.
        board.Transform.Fill(Margin, HeaderHeight, Margin, HintsHeight);
        _gameBoard = GameBoardManager.Build(board);
        _gameBoardCellViewRef = GameBoardCellView.Template;

        BuildHeader(screen);
        BuildHints(screen);
        BuildSandbox(board);

        _boardCellSwapBehaviour = BoardCellSwapBehaviour.Build(board);
        _bombBlast = BombBlastView.Build(board);
        _collectedJourneyCrystalsBehaviour = CollectedJourneyCrystalsBehaviour.Build(screen, _gameBoard, _headerJourneyTargetCrystals);
        _scoreProjectileManager = ScoreProjectileManager.Build(screen);
        _scoreProjectileViewRef = ScoreProjectileView.CreateTemplate(_score.Transform);
        // Needs the add-numbers button from BuildHints and the score from BuildHeader; with either
        // call moved below this line it would receive null.
        _addNumbersBonusScoreBehaviour = AddNumbersBonusScoreBehaviour.Build(screen, _btnAddNumbersHint, _score);
        _bestScoreManager = BestScoreManager.Build(board);
        // This banner sits 100 above its anchor and the stage's banner 100 below, 200 apart in
        // all.
        _bestScoreManager.Transform.AnchoredPosition = new(0, BannerOffset);
        _stageUpManager = StageUpManager.Build(board);
        _stageUpManager.Transform.AnchoredPosition = new(0, -BannerOffset);
        _outOfMovesAnimation = OutOfMoves(board);
        _journeyTargetPreviewBehaviour = JourneyTargetPreviewBehaviour.Build(screen);
        _adBreakView = AdBreakView.Build(Object);
        _bannerAd = Object.Add<BannerAdWidget>(widget => widget.Content = aboveBanner.Transform);

        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(screen);
        // The way to the result begins as the same fade as the way out, one animation object under
        // two names.
        _gameResultTransition = SceneTransitionOut;
    }

    /// <summary>Stays until the next screen has taken its place.</summary>
    private static AbstractAnimation OutOfMoves(SceneObject board)
    {
        var banner = Banner.Build(board, "OutOfMoves", Palette.PrimaryGradient, "Images/Info", Palette.OnColor);
        banner.Text.Object.Add<LocalizedText>(static text => text.Text = StringId.GameOutOfMovesTitle);
        return banner.Play(OutOfMovesSeconds, rest: 2);
    }

    /// <summary>
    /// The lines are set by their height and distance from the top: titles from 34 to 78, score
    /// from 80 to 190, progress from 206 to 254, all inside the header's 296. Whoever changes one
    /// height must shift the lines under it by hand, as no layout stacks them.
    /// </summary>
    private void BuildHeader(SceneObject screen)
    {
        var header = new SceneObject("Header", screen);
        header.Transform.Top(HeaderHeight);
        _btnClose = Kit.RoundButton(header, Icons.Back, RoundButtonSize);
        _btnClose.Transform.Place(new(0, 1), RoundButtonSize, RoundButtonSize, Margin, -Margin);
        _btnSettings = Kit.RoundButton(header, Icons.Settings, RoundButtonSize);
        _btnSettings.Transform.Place(Vector2.One, RoundButtonSize, RoundButtonSize, -Margin, -Margin);

        var titles = Row(header, "Titles", 44, 34);
        _dailyChallengeHeader = Kit.Icon(titles, Icons.Calendar, 36, Palette.Primary).Object;
        _dailyChallengeHeader.Add<LayoutElement>(static element => element.PreferredSize = new(36));
        _dailyChallengeHeader.SetActive(false);
        _title = Caption(titles, FontFace.Bold, Palette.Primary);
        _subtitle = Caption(titles, FontFace.Medium, Palette.MutedInk);

        _scorePlacement = Row(header, "Score", 110, 80);
        _score = NumericTextView.Build(_scorePlacement, FontFace.Bold, 100, Palette.Ink);
        var crystals = new SceneObject("Crystals", header);
        // From 82 to 194, the crystals cover the score's own line, so showing both would make them
        // overlap; they start switched off while the score stays on.
        crystals.Transform.Place(new(0.5f, 1), CenterWidth, 112, 0, -82);
        _headerJourneyTargetCrystals = JourneyTargetCrystalsView.Build(crystals);
        _headerJourneyTargetCrystals.Object.SetActive(false);

        // Spacing is zero because the groups carry their gaps as padding; with both, the gap would
        // count twice.
        BuildProgress(Row(header, "Progress", 48, 206, spacing: 0));
    }

    /// <summary>How far the game is, and what there is to beat.</summary>
    private void BuildProgress(SceneObject row)
    {
        var stage = Group(row, "Stage");
        Caption(stage, FontFace.Medium, Palette.MutedInk, StringId.GameStageTitle);
        _stage = Number(stage, Palette.Ink);

        // The holder has neither gap nor spacing. Its two groups each carry the gap of 32, so with
        // both hidden, as at the start, nothing pushes the target away from the stage, and with
        // one shown there is one gap.
        _bestScorePlacement = Group(row, "BestScore", spacing: 0);
        _bestScoreContent = Group(_bestScorePlacement, "Best", ProgressGap);
        Star(_bestScoreContent);
        _bestScore = Number(_bestScoreContent, Palette.Ink);
        _indicatorBestScore = Group(_bestScorePlacement, "NewBest", ProgressGap);
        Star(_indicatorBestScore);
        Caption(_indicatorBestScore, FontFace.Medium, Palette.Reward, StringId.GameNewBestScoreTitle);
        _bestScoreContent.SetActive(false);
        _indicatorBestScore.SetActive(false);

        _targetScorePlacement = Group(row, "Target", ProgressGap);
        Caption(_targetScorePlacement, FontFace.Medium, Palette.MutedInk, StringId.GameTargetTitle);
        // Both fields refer to one view, so a number set through either shows in the same place.
        _headerTargetScore = _targetScore = Number(_targetScorePlacement, Palette.Primary);
        _targetScorePlacement.SetActive(false);
    }

    /// <summary>
    /// The area holds two siblings: the buttons, and the panel for the hint in use. The show and
    /// hide animations are given the buttons, not the panel, so the panel can use the same space
    /// while they are away.
    /// </summary>
    private void BuildHints(SceneObject screen)
    {
        var area = new SceneObject("Hints", screen);
        area.Transform.Bottom(HintsHeight);
        var buttons = new SceneObject("Buttons", area);
        buttons.Transform.Fill(Margin, 0, Margin);
        _btnUndoHint = Kit.HintButton(buttons, Icons.Undo, HintButtonSize);
        _btnLightbulbHint = Kit.HintButton(buttons, Icons.Lightbulb, HintButtonSize);
        _btnAddNumbersHint = Kit.AddNumbersButton(buttons);
        _btnEraserHint = Kit.HintButton(buttons, Icons.Eraser, HintButtonSize);
        _btnBombHint = Kit.HintButton(buttons, Icons.Bomb, HintButtonSize);
        _btnSwapHint = Kit.HintButton(buttons, Icons.Swap, HintButtonSize);
        buttons.Add<HintsRow>();
        _gameButtonsShowAnimation = Motions.Enter(area, buttons, fromScale: 0.94f);
        _gameButtonsHideAnimation = Motions.Exit(area, buttons);

        // Built on the button's own object, so the pointer keeps its place beside it wherever the
        // row puts the button.
        _addNumbersHintPointer = PointerView.Build(_btnAddNumbersHint.Object);
        _addNumbersHintPointer.Transform.AnchoredPosition = new(24, -14);
        _lightbulbHintPointer = PointerView.Build(_btnLightbulbHint.Object);
        // Slanted, they have room above the window's edge.
        (_addNumbersHintPointer.Transform.LocalEulerAngles, _lightbulbHintPointer.Transform.LocalEulerAngles) = (new(0, 0, 48), new(0, 0, -48));
        // Hangs on the add-numbers button although the field is named after the lightbulb; its
        // place is measured from there.
        _lightbulbHintTooltip = TooltipView.Build(_btnAddNumbersHint.Object, StringId.GameNoPairMessage);
        _lightbulbHintTooltip.Transform.Place(new(0.5f, 1), 800, 150, 0, 196);
        // The box is moved 285 to the right and the arrow 285 to the left within it, so the arrow
        // still points at the middle of the undo button. With a width of 690, it sits 60 from the
        // box's left edge.
        _undoHintTooltip = TooltipView.Build(_btnUndoHint.Object, StringId.GameUndoFailedMessage, arrowX: -285);
        _undoHintTooltip.Transform.Place(new(0.5f, 1), 690, 110, 285, 146);

        var panel = new SceneObject("ActiveHintArea", area);
        panel.Transform.Fill(Margin, 28, Margin, 40);
        _activeHintTooltip = ActiveHintTooltipView.Build(panel);
    }

    /// <summary>Short cuts for trying things out; only those who test the game see them.</summary>
    private void BuildSandbox(SceneObject board)
    {
        var row = new SceneObject("Sandbox", board);
        // Lies over the lower edge of the board, 80 high and 12 up, as a child of the board area.
        row.Transform.Bottom(80, 12);
        row.Add<RowLayout>(static layout => (layout.Spacing, layout.StretchAcross) = (8, false));
        _btnFinishGame = Kit.SmallButton(row, "End", Palette.Danger);
        _btnFinishGameSuccessfully = Kit.SmallButton(row, "Win", Palette.Done);
        _btnAutoCompleteGame = Kit.SmallButton(row, "Auto", Palette.Primary);
        _btnAddGameTime = Kit.SmallButton(row, "+5 h", Palette.Primary);
        _btnAddGameScore = Kit.SmallButton(row, "+10K", Palette.Primary);
        // Hidden from the start, once the five button fields are filled.
        SetSandboxControlsVisible(false);
    }

    /// <summary>A faint colour over the ground for each season, and its decoration behind the header.</summary>
    internal static HolidayEventsContentView HolidayTints(SceneObject background, float decorationHeight = HeaderHeight) => background.Add<HolidayEventsContentView>(view =>
    {
        // One decoration serves all three seasons: each entry below names the same object as the
        // place for its loaded content, while the tints are separate.
        var decoration = new SceneObject("Decoration", background);
        decoration.Transform.Place(new(0.5f, 1), Width, decorationHeight);
        Add(HolidayEventIdViewModel.Halloween, Palette.Reward);
        Add(HolidayEventIdViewModel.ThanksgivingDay, Palette.Danger);
        Add(HolidayEventIdViewModel.Christmas, Palette.Done);

        void Add(HolidayEventIdViewModel season, Color color)
        {
            // A white surface whose colour comes from the gradient, going from 16 percent opacity
            // to none.
            var tint = Kit.Surface(background, Color.White, 0, $"{season}");
            tint.Gradient = new(color.WithAlpha(0.16f), color.WithAlpha(0));
            tint.Object.SetActive(false);
            view.HolidayEventsContent.Add(new(season)
            {
                SwitchContent = [new(tint.Object, Active: true)],
                LoadingContent = [new(HolidayDecorations.Name, decoration)],
            });
        }
    });

    /// <summary>A centred line of the header, between the two buttons.</summary>
    private static SceneObject Row(SceneObject header, string name, float height, float top, float spacing = ProgressGap)
    {
        var row = new SceneObject(name, header);
        // Anchored to the middle of the upper edge, hence the minus: a top of 34 means 34 down.
        row.Transform.Place(new(0.5f, 1), CenterWidth, height, 0, -top);
        row.Add<RowLayout>(layout => layout.Spacing = spacing);
        return row;
    }

    /// <param name="gap">Room before it, which goes with it when it is hidden.</param>
    private static SceneObject Group(SceneObject row, string name, float gap = 0, float spacing = 12)
    {
        var group = new SceneObject(name, row);
        group.Add<RowLayout>(layout => (layout.Padding, layout.Spacing) = (new(gap, 0, 0, 0), spacing));
        return group;
    }

    /// <summary>
    /// Without a text id the label starts empty, for words that are set later, as with _title and
    /// _subtitle.
    /// </summary>
    private static TextLabel Caption(SceneObject row, FontFace face, Color color, StringId? text = null) =>
        Kit.Text(row, text is { } id ? id : string.Empty, 36, face, color);

    /// <summary>
    /// Shares the size of 36 with Caption, so that numbers and words in a line match.
    /// </summary>
    private static NumericTextView Number(SceneObject row, Color color) => NumericTextView.Build(row, FontFace.Bold, 36, color);

    /// <summary>
    /// The layout size equals the drawn size of 38, so the row keeps just the room the star fills.
    /// </summary>
    private static void Star(SceneObject row) =>
        Kit.Icon(row, "Images/StarGold", 38, Color.White).Object.Add<LayoutElement>(static element => element.PreferredSize = new(38));
}
