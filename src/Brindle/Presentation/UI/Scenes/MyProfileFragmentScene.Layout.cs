/*
 * Builds the profile page: a header with back and info above a scrolling column of profile card,
 * league card, a row of three entries and the statistics sections. Register hands SceneRegistry
 * the callback that runs Build, which fills the fields the rest of the class binds and updates.
 * The sections are built hidden, and SetGameStatistics later passes them to their binder together
 * with the data. Anything that uses the fields has to wait for Build.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MyProfileFragmentScene
{
    /// <summary>
    /// All games, All Fives, Draw and Block make four; a further variant needs a higher count and
    /// its place in the order of _gameStatistics.
    /// </summary>
    private const int GamesCount = 4;
    private const float EntryHeight = 212;
    private const float Gap = 28;

    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private PlayerProfileCardView _playerProfileCard = null!;
    private LeagueCardView _leagueCard = null!;
    private AbstractButton _leaderboardCard = null!;
    private AbstractButton _achievementsCard = null!;
    private AbstractButton _appearanceCard = null!;

    /// <summary>All games first, then All Fives, Draw and Block.</summary>
    private GameStatisticsSectionView[] _gameStatistics = [];

    public static void Register() => SceneRegistry.Register<MyProfileFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = MainMenuScene.PageArea(AddFadingContent());
        var header = Kit.Header(Kit.Column(page), StringId.MyProfileTitle);
        _btnBack = Kit.HeaderButton(header, Icons.Back, 0);
        _btnInfo = Kit.HeaderButton(header, Icons.Info, 1);

        var scroll = Kit.Scroll(page, Gap);
        scroll.Transform.Fill(top: Kit.HeaderHeight);
        var parts = scroll.Content.Object;
        _playerProfileCard = PlayerProfileCardView.Build(parts);
        _leagueCard = LeagueCardView.Build(parts);
        BuildEntries(parts);
        // Spreading into an array builds each section once and in order, below the entries. Kept
        // as a lazy query, it would build four more with every loop over it.
        _gameStatistics = [.. Enumerable.Range(0, GamesCount).Select(_ => GameStatisticsSectionView.Build(parts))];
        foreach (var section in _gameStatistics)
            section.Object.SetActive(false);
    }

    private void BuildEntries(SceneObject parts)
    {
        var row = new SceneObject("Entries", parts);
        row.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, EntryHeight));
        row.Add<RowLayout>(static layout => (layout.Even, layout.Spacing) = (true, Gap));
        _leaderboardCard = Entry(row, Icons.Leaderboard, StringId.LeaderboardTitle);
        _achievementsCard = Entry(row, Icons.Award, StringId.AwardsText);
        _appearanceCard = Entry(row, Icons.Tile, StringId.ProfileStylesButton);
        // Shown only if the inventory page's endpoint is registered. The button exists either way,
        // so BindView can set its listener without a check.
        _appearanceCard.Object.SetActive(SceneLoader.IsRegistered(MainMenuPageEndpointMapper.ToEndpoint(MainMenuPage.Inventory)));
    }

    /// <summary>
    /// Makes one tappable card from an icon in a circle and a name below it. In the height of 212
    /// the circle ends at 28 + 96 = 124 from the top and the name begins at 212 - 20 - 56 = 136,
    /// which leaves 12 between them.
    /// </summary>
    private static PositiveButton Entry(SceneObject row, string icon, StringId name)
    {
        var card = Kit.Card(row);
        var circle = Kit.Surface(card, Palette.PrimarySoft, name: "Circle");
        circle.Transform.Place(new(0.5f, 1), 96, 96, 0, -28);
        Kit.Icon(circle.Object, icon, 52, Palette.Primary).Transform.Center(52, 52);
        Kit.Text(card, name, 36, FontFace.Medium).Transform.Bottom(56, 20, 16, 16);
        return Kit.Tappable<PositiveButton>(card, card, static view => view.ManualEnvironmentHandling = true);
    }
}
