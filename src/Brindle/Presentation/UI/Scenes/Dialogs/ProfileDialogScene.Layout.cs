/*
 * Lays out the profile dialog from top to bottom: a stage with the flag as a faint backdrop, a
 * block with name, date and league, and a scrolling block with achievements and statistics. The
 * avatar and the small flag are children of the stage but hang down into the person block, whose
 * texts start below them. Build ends by putting the scrolling part into its starting state through
 * the same setters that the presenter uses later. Most positions are plain numbers that depend on
 * each other, so a change to one size usually calls for changes to its neighbours.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class ProfileDialogScene
{
    private const float Width = Kit.DialogWidth - 120;
    private const float StageHeight = 236;
    private const float AvatarSize = 212;
    private const float FlagSize = 76;
    private const float PersonHeight = 330;
    private const float ScrollHeight = 1010;
    private const int AchievementsInRow = 4;
    private const float AchievementsSpacing = 24;
    /// <summary>
    /// Four cells in a row have three gaps, 3 * 24 = 72, so a cell is a quarter of Width less 72,
    /// and a full row fills Width exactly.
    /// </summary>
    private const float AchievementSize = (Width - (AchievementsInRow - 1) * AchievementsSpacing) / AchievementsInRow;

    /// <summary>
    /// A field initialiser, so the template exists before Build runs; BindView passes it to the
    /// adapter that makes the achievement items.
    /// </summary>
    private readonly Template<AchievementItemView> _achievementViewRef = AchievementItemView.CreateTemplate(AchievementSize);

    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private AvatarView _avatar = null!;
    private CountryView _country = null!;
    private ImageView _countryLight = null!;
    private TextLabel _userName = null!;
    private TextLabel _userRegistrationDate = null!;
    private TextLabel _userLeagueName = null!;
    private TextLabel _userLeagueTier = null!;
    private LeagueIconView _leagueIcon = null!;
    private GameStatisticsSectionView[] _gameStatistics = [];
    private IndeterminateProgressBar _achievementsLoaderView = null!;
    private SceneObject _achievementsEmptyView = null!;
    private SceneObject _achievementsContainer = null!;

    public static void Register() => SceneRegistry.Register<ProfileDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        // The card's spacing and padding are set to zero next, so the stage and the blocks sit
        // edge to edge. Their heights add up to 236 + 330 + 1010 = 1576. Blocks that need a margin
        // bring their own.
        var card = Kit.DialogCard(Object);
        (card.Get<ColumnLayout>()!.Spacing, card.Get<ColumnLayout>()!.Padding) = (0, default);
        var stage = GiftStage.Build(card, BuildLightFlag, StageHeight);
        BuildPerson(Block(card, "Person", PersonHeight));
        BuildFace(stage);
        BuildFigures(Kit.Scroll(Block(card, "Figures", ScrollHeight), width: Width));
        _btnClose = Kit.DialogCloseButton(card, isOnStage: true);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private void BuildLightFlag(SceneObject ground)
    {
        const float size = 960; // its rim lies outside the stage
        _countryLight = Kit.Picture(ground, size, size);
        // At 8 percent opacity the flag merely tints the stage. SetPlayerProfile gives it the same
        // picture as the small flag.
        _countryLight.Color = Color.White.WithAlpha(0.08f);
        _countryLight.Transform.Center(size, size);
    }

    /// <summary>Half on the stage, half below it.</summary>
    private void BuildFace(SceneObject stage)
    {
        _avatar = AvatarView.Build(stage, AvatarSize);
        // Anchored to the middle of the stage's bottom edge and moved down by half its size, 212 /
        // 2 = 106. That is how far it reaches into the person block.
        _avatar.Transform.Place(new(0.5f, 0), AvatarSize, AvatarSize, 0, -AvatarSize / 2);
        _country = CountryView.Build(stage, FlagSize);
        // Uses the avatar's downward offset, so the bottom edges line up, and moves 212 * 0.36 =
        // 76.32 sideways to sit at the avatar's rim.
        _country.Transform.Place(new(0.5f, 0), FlagSize, FlagSize, AvatarSize * 0.36f, -AvatarSize / 2);
    }

    private void BuildPerson(SceneObject block)
    {
        _userName = Kit.Text(block, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        // The lines are stacked by hand. The avatar reaches down to 106, the name runs from 118 to
        // 190, the date from 190 to 234 and the league from 246 to 322, which fits the block's
        // 330. A long name first shrinks towards the caption size and is cut off after that.
        _userName.Transform.Top(72, 118, 60, 60);
        (_userName.MinFontSize, _userName.CutsOff) = (Kit.FontSize.Caption, true);
        _userRegistrationDate = Kit.Text(block, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        _userRegistrationDate.Transform.Top(44, 190, 60, 60);

        var league = new SceneObject("League", block);
        league.Transform.Top(76, 246);
        league.Add<RowLayout>(static row => row.Alignment = new(0.5f));
        _leagueIcon = LeagueIconView.Build(league, 72);
        _leagueIcon.Object.Get<LayoutElement>()!.PreferredSize = new(92, 72); // the name and the tier read as one text
        _userLeagueName = Kit.Text(league, string.Empty, face: FontFace.Medium);
        _userLeagueTier = Kit.Text(league, string.Empty, face: FontFace.Medium);
    }

    private void BuildFigures(ScrollRectEx scroll)
    {
        scroll.Transform.Fill();
        var content = scroll.Content!.Object;
        var title = Kit.Text(content, StringId.AchievementsTitle, face: FontFace.Bold, align: HorizontalAlign.Left);
        title.Object.Add<LayoutElement>(static element => element.PreferredSize = new(Width, 56));
        _achievementsContainer = new SceneObject("Achievements", content);
        _achievementsContainer.Add<GridLayout>(static grid =>
            (grid.Columns, grid.CellSize, grid.Spacing, grid.Alignment) = (AchievementsInRow, new(AchievementSize), AchievementsSpacing, Vector2.Zero));
        // Fixes just the width. The height depends on the number of rows: 5 achievements, for
        // example, take two rows of four columns.
        _achievementsContainer.Add<LayoutElement>(static element => element.PreferredSize = new(Width, -1));
        _achievementsLoaderView = Kit.Spinner(content);
        // The spinner and the empty text below are as high as one row of achievements, so swapping
        // one for the other does not move the statistics under them.
        _achievementsLoaderView.Object.Get<LayoutElement>()!.PreferredSize = new(Width, AchievementSize);
        _achievementsEmptyView = Kit.Text(content, StringId.AchievementsEmptyTitle, color: Palette.MutedInk).Object;
        _achievementsEmptyView.Add<LayoutElement>(static element => element.PreferredSize = new(Width, AchievementSize));
        // These four sections are created once and reused. SetGameStatistics writes to the first
        // one directly, so there must be at least one.
        _gameStatistics = [.. Enumerable.Range(0, 4).Select(_ => GameStatisticsSectionView.Build(content, Width))];
        // Both setters touch views made above, so they have to come last. The empty list gives the
        // first section its placeholder, and None hides the achievements, the spinner and the
        // empty text alike.
        SetGameStatistics([]);
        SetPlayerAchievementsState(Models.ContentState.None);
    }

    /// <summary>
    /// Blocks span the whole dialog width, not the narrower Width, so their content sets its own
    /// side margins.
    /// </summary>
    private static SceneObject Block(SceneObject card, string name, float height)
    {
        var block = new SceneObject(name, card);
        block.Add<LayoutElement>(element => element.PreferredSize = new(Kit.DialogWidth, height));
        return block;
    }
}
