/*
 * Builds the profile card from four blocks of fixed height: the person, four main figures, the
 * awards and the detailed statistics. Inside a block the parts are placed by hand, so the heights
 * passed to Block have to match the offsets used by the method that fills it. Labels start empty
 * and are kept in fields, to be filled once the data is there. Small helpers such as Block,
 * Heading and Line keep the measures the same across the blocks.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class ProfileDialogScene
{
    /// <summary>
    /// The 120 taken off are the side paddings of 60 and 60 that Build gives the card.
    /// </summary>
    private const float Width = Kit.DialogWidth - 120;
    private const float Gap = 20;
    private const float TileHeight = 132;
    private const float HeadingHeight = 68;
    private const float AwardHeight = 248;
    private const float NoAwardsTextHeight = 60;
    private const int AwardsInRow = 3;
    private const float LineHeight = 50;

    /// <summary>Awards that the cloud knows are mostly there before that, and the button does not flash up.</summary>
    private const float SecondsToStartGame = 0.3f;

    /// <summary>
    /// Each list holds the three tiles of its shelf, made once by BuildAwards.
    /// </summary>
    private readonly List<EventAwardView> _dailyChallengesAwards = [];
    private readonly List<EventAwardView> _eventsAwards = [];

    private AbstractButton _buttonClose = null!;
    private AbstractButton _buttonSettings = null!;
    private AbstractButton _buttonAwards = null!;
    private AbstractButton _buttonStartGame = null!;
    private TextLabel _title = null!;
    private ImageView _avatar = null!;
    private TextLabel _username = null!;
    private TextLabel _createdAt = null!;

    /// <summary>
    /// These four belong to the large tiles and the group below to the detailed list. A figure
    /// shown in both, such as the time in game, has two labels to fill.
    /// </summary>
    private TextLabel _mainTotalStages = null!;
    private TextLabel _mainBestScore = null!;
    private TextLabel _mainTimeInGame = null!;
    private TextLabel _mainNumbersCrossedOut = null!;

    private TextLabel _totalScore = null!;
    private TextLabel _bestScore = null!;
    private TextLabel _totalStages = null!;
    private TextLabel _maxStage = null!;
    private TextLabel _addNumbersHints = null!;
    private TextLabel _lightbulbHints = null!;
    private TextLabel _numbersCrossedOut = null!;
    private TextLabel _rowsRemoved = null!;
    private TextLabel _timeInGame = null!;

    private SceneObject _awardsSection = null!;
    private SceneObject _dailyChallengesAwardsContainer = null!;
    private SceneObject _eventsAwardsContainer = null!;
    private SceneObject _noAwardsText = null!;

    /// <summary>Takes the room that the awards leave.</summary>
    private SceneObject _startGame = null!;

    public static void Register() => SceneRegistry.Register<ProfileDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        card.Get<ColumnLayout>()!.Padding = new(60, 32, 60, 52); // the title stands between two buttons
        _title = Kit.DialogTitle(card, string.Empty);
        _buttonSettings = Kit.DialogCornerButton(card, Icons.Settings, 52, isLeft: true);
        _buttonClose = Kit.DialogCloseButton(card);
        BuildPerson(Block(card, "Person", 336));
        // Two rows of tiles and the gap between them: 2 * 132 + 20 = 284.
        BuildMainStatistics(Block(card, "MainStatistics", 2 * TileHeight + Gap));
        BuildAwards(Block(card, "Awards", HeadingHeight + AwardHeight));
        // One heading, two rows of groups with 68 each to spare, and five lines: 68 + 136 + 250 =
        // 454. The lower groups end exactly there.
        BuildStatistics(Block(card, "Statistics", HeadingHeight + 2 * HeadingHeight + 5 * LineHeight));
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private void BuildPerson(SceneObject block)
    {
        _avatar = Kit.Avatar(block, 200);
        _avatar.Transform.Place(new(0.5f, 1), 200, 200);
        _username = Kit.Text(block, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        // Runs from 212 to 288, where the date starts; the date ends at 332, inside the block's
        // 336.
        _username.Transform.Top(76, 212);
        (_username.MinFontSize, _username.CutsOff) = (Kit.FontSize.Caption, true);
        _createdAt = Kit.Text(block, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        _createdAt.Transform.Top(44, 288);
    }

    private void BuildMainStatistics(SceneObject block)
    {
        // Two columns share the width, less the one gap between them.
        block.Add<GridLayout>(static grid => (grid.Columns, grid.CellSize, grid.Spacing) = (2, new((Width - Gap) / 2, TileHeight), Gap));
        _mainBestScore = Tile(Icons.Star, StringId.BestScoreText);
        _mainTotalStages = Tile(Icons.Leaderboard, StringId.StagesText);
        _mainTimeInGame = Tile(Icons.Clock, StringId.TimeInGameText);
        _mainNumbersCrossedOut = Tile(Icons.Check, StringId.NumbersCrossedOutMainText);

        TextLabel Tile(string icon, StringId text)
        {
            var tile = Kit.Surface(block, Palette.Background.Evaluate(0.5f), 32, "Tile").Object;
            Kit.Icon(tile, icon, 48, Palette.Primary).Transform.Place(new(0, 0.5f), 48, 48, 28);
            var value = Kit.Text(tile, string.Empty, Kit.FontSize.Button, FontFace.Bold, align: HorizontalAlign.Left);
            // The text starts at 104: the icon takes 28 to 76, and 28 more are left free after it.
            value.Transform.Top(60, 16, 104, 20);
            Kit.Text(tile, text, Kit.FontSize.Caption, color: Palette.MutedInk, align: HorizontalAlign.Left).Transform.Top(42, 74, 104, 20);
            return value;
        }
    }

    /// <summary>Always as high, so that nothing moves when the awards arrive.</summary>
    private void BuildAwards(SceneObject block)
    {
        _awardsSection = new SceneObject("Section", block);
        _awardsSection.Transform.Fill();
        Heading(_awardsSection, StringId.AwardsText);
        _buttonAwards = MoreButton(_awardsSection);
        // Both shelves fill the same place under the heading, so showing them together at full
        // size would lay one over the other.
        _eventsAwardsContainer = Shelf(_eventsAwards);
        _dailyChallengesAwardsContainer = Shelf(_dailyChallengesAwards);

        var noAwardsText = Kit.Text(_awardsSection, StringId.AwardsNoRewardsTitle, color: Palette.MutedInk);
        noAwardsText.Transform.Top(NoAwardsTextHeight, HeadingHeight);
        _noAwardsText = noAwardsText.Object;
        // A child of the block and not of the section, so it can be shown while the section is
        // hidden.
        _startGame = new SceneObject("StartGame", block);
        _startGame.Transform.Fill();
        _buttonStartGame = Kit.PrimaryButton(_startGame, StringId.WinAwardButtonText);
        _buttonStartGame.Transform.Center(Width, 150);
        _startGame.Add<Arrival>().Rise(_buttonStartGame.Object, SecondsToStartGame);

        SceneObject Shelf(List<EventAwardView> awards)
        {
            var shelf = new SceneObject("Shelf", _awardsSection);
            shelf.Transform.Fill(top: HeadingHeight);
            shelf.Add<GridLayout>(static grid =>
                (grid.Columns, grid.CellSize, grid.Spacing, grid.Alignment) =
                (AwardsInRow, new((Width - (AwardsInRow - 1) * Gap) / AwardsInRow, AwardHeight), Gap, Vector2.Zero));
            // The tiles are built in advance, three to a shelf. The shelf has room for one row, so
            // more awards than that need another layout.
            for (var i = 0; i < AwardsInRow; i++)
                awards.Add(EventAwardView.BuildTile(shelf));
            return shelf;
        }
    }

    private void BuildStatistics(SceneObject block)
    {
        Heading(block, StringId.StatisticsText);
        // The second row of groups starts at 68 + 68 + 100 = 236. The first starts at 68 and its
        // second line ends at 218, so a third line up there would run into the row below.
        const float second = HeadingHeight + HeadingHeight + 2 * LineHeight;
        var group = Group(StringId.ScoreText, HeadingHeight, isLeft: true);
        (_totalScore, _bestScore) = (Line(group, StringId.TotalText, 0), Line(group, StringId.BestText, 1));
        group = Group(StringId.StagesText, HeadingHeight, isLeft: false);
        (_totalStages, _maxStage) = (Line(group, StringId.TotalText, 0), Line(group, StringId.MaxText, 1));
        group = Group(StringId.HintsText, second, isLeft: true);
        (_addNumbersHints, _lightbulbHints) = (Line(group, StringId.AddNumbersHintTitle, 0), Line(group, StringId.LightbulbHintTitle, 1));
        group = Group(StringId.MiscText, second, isLeft: false);
        (_rowsRemoved, _numbersCrossedOut) = (Line(group, StringId.RowsRemovedText, 0), Line(group, StringId.NumbersCrossedOutText, 1));
        // A third line fits here because nothing follows: it ends at 236 + 200 = 436, inside the
        // block's 454.
        _timeInGame = Line(group, StringId.TimeInGameText, 2);

        SceneObject Group(StringId title, float top, bool isLeft)
        {
            const float left = 350;
            var group = new SceneObject("Group", block);
            // The left group is 350 wide. The right one starts at 350 + 40 = 390 and takes the
            // rest of the width.
            group.Transform.Top(HeadingHeight + 3 * LineHeight, top, isLeft ? 0 : left + 2 * Gap, isLeft ? Width - left : 0);
            Kit.Text(group, title, Kit.FontSize.Caption, FontFace.Medium, Palette.Primary, HorizontalAlign.Left).Transform.Top(LineHeight);
            return group;
        }
    }

    /// <summary>The text and the number share the width as they need it.</summary>
    private static TextLabel Line(SceneObject group, StringId text, int index)
    {
        var line = new SceneObject("Line", group);
        line.Transform.Top(LineHeight, (index + 1) * LineHeight);
        line.Add<RowLayout>(static row => row.Spacing = 12);
        Kit.Text(line, text, Kit.FontSize.Caption, color: Palette.MutedInk, align: HorizontalAlign.Left)
            .Object.Add<LayoutElement>(static element => element.Flexible = Vector2.UnitX);
        return Kit.Text(line, string.Empty, Kit.FontSize.Caption, FontFace.Medium, align: HorizontalAlign.Right);
    }

    private static RegularButton MoreButton(SceneObject section)
    {
        // The clear surface makes the whole 240 by 80 area respond to a tap, and not just the word
        // in it.
        var item = Kit.Surface(section, Color.Clear, name: "MoreButton");
        item.CatchesPointer = true;
        // Raised by 12, the button ends at 80 - 12 = 68, the heading's height, and its middle lies
        // at 28, level with that of the 56 high heading text.
        item.Transform.Place(Vector2.One, 240, 80, 0, 12);
        Kit.Text(item.Object, StringId.MoreButton, face: FontFace.Medium, color: Palette.Primary, align: HorizontalAlign.Right).Transform.Fill();
        return Kit.Tappable<RegularButton>(item.Object, item.Object);
    }

    /// <summary>
    /// The 240 kept free on the right is the width of MoreButton, so a long heading does not run
    /// under it.
    /// </summary>
    private static void Heading(SceneObject parent, StringId text) =>
        Kit.Text(parent, text, Kit.FontSize.Body, FontFace.Bold, align: HorizontalAlign.Left).Transform.Top(56, 0, 0, 240);

    private static SceneObject Block(SceneObject card, string name, float height)
    {
        var block = new SceneObject(name, card);
        // The card's column reads this size, so a block keeps its height whatever it holds.
        block.Add<LayoutElement>(element => element.PreferredSize = new(Width, height));
        return block;
    }
}
