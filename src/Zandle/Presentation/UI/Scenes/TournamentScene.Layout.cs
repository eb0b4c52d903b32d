/*
 * Builds the tournament screen: a header with timer and tabs, a pager with two leaderboards, an
 * invitation for an empty tournament, and the play button. Build runs from the registered factory
 * and fills the fields that the other part of the class uses. The leaderboards and the invitation
 * cover the same area and are meant to be shown in turn, which ShowBoards takes care of. Timer,
 * notification dots and invitation start hidden and wait for data.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class TournamentScene
{
    /// <summary>
    /// Distances from the top edge. The timer is 64 high and so ends at 162 + 64 = 226, which
    /// leaves 36 above the tabs at 262.
    /// </summary>
    private const float TimerTop = 162;
    private const float TabsTop = 262;
    /// <summary>
    /// Below the tabs, which are 112 high, with a gap of 28: 262 + 112 + 28 = 402. A change of the
    /// tabs' height in BuildHeader has to be repeated here.
    /// </summary>
    private const float CardTop = TabsTop + 112 + 28;
    /// <summary>
    /// Room under the cards for the play button, which is 150 high and starts 64 above the bottom.
    /// It ends at 214, so 48 stay free.
    /// </summary>
    private const float CardBottom = 262;
    private const int LastFreePlace = 5;

    /// <summary>
    /// Used for the pinned rows here and for the list rows through the adapters, so that the player
    /// looks the same in both places.
    /// </summary>
    private readonly Template<TournamentUserView> _tournamentUserViewRef = TournamentUserView.Template;

    private TextLabel _title = null!;
    private SceneObject _timer = null!;
    private TextLabel _timerText = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnInfo = null!;
    private AbstractButton _btnStartGame = null!;
    private AbstractButton _btnAddPlayers = null!;
    private MenuTabButton _btnTotalScore = null!;
    private MenuTabButton _btnBestScore = null!;
    private SceneObject _totalScoreNotificationIndicator = null!;
    private SceneObject _bestScoreNotificationIndicator = null!;
    private ViewPager _viewPager = null!;
    private SceneObject _tournamentView = null!;
    private SceneObject _emptyView = null!;
    private SceneObject _joinTournamentHint = null!;
    private TournamentLeaderboardListView _totalScoreUsersListView = null!;
    private TournamentLeaderboardListView _bestScoreUsersListView = null!;
    private SceneObject _totalScoreMyUser = null!;
    private SceneObject _bestScoreMyUser = null!;
    private TournamentUserView _totalScoreMyUserView = null!;
    private TournamentUserView _bestScoreMyUserView = null!;

    public static void Register() => SceneRegistry.Register<TournamentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        // The boards are created before the column, so the header and the play button are drawn
        // above them.
        _tournamentView = new SceneObject("Boards", content);
        BuildBoards(_tournamentView);

        var column = Kit.Column(content);
        _emptyView = BuildEmptyView(column);
        BuildHeader(column);
        _btnStartGame = Kit.PrimaryButton(column, StringId.PlayButton);
        _btnStartGame.Transform.Place(new Vector2(0.5f, 0), 800, 150, 0, 64);
    }

    private void BuildHeader(SceneObject column)
    {
        var header = Kit.Header(column, string.Empty);
        // The header starts with an empty text that SetTitle replaces. The label is looked up
        // before the buttons are added, so that nothing of theirs can be found first; without any
        // label, First would throw.
        _title = header.GetInChildren<TextLabel>().First();
        _btnClose = Kit.RoundButton(header, Icons.Back);
        _btnClose.Transform.Place(new(0, 0.5f), 104, 104);
        _btnInfo = Kit.RoundButton(header, Icons.Info);
        _btnInfo.Transform.Place(new(1, 0.5f), 104, 104);
        _btnAddPlayers = Kit.RoundButton(column, Icons.Add, 80);
        // At the height of the timer, 12 in from the right edge. SetSandboxControlsVisible decides
        // whether it is seen.
        _btnAddPlayers.Transform.Place(Vector2.One, 80, 80, -12, -TimerTop);

        var timer = Kit.Surface(column, Palette.Card, name: "Timer");
        timer.Shadow = new(Palette.Shadow, 4, 16);
        _timer = timer.Object;
        Kit.Icon(_timer, Icons.Clock, 34, Palette.Primary);
        _timerText = Kit.Text(_timer, string.Empty, Kit.FontSize.Caption, FontFace.Medium);
        Kit.FitWidth(_timer, 64, 120, 700, 30);
        // Relies on the timer having a row layout by now, so it has to stay behind the calls that
        // prepare the surface.
        _timer.Get<RowLayout>()!.Spacing = 14;
        _timer.Transform.Place(new Vector2(0.5f, 1), 120, 64, 0, -TimerTop);
        // Hidden while there is no time to show. ShowTime brings it back with the first text.
        _timer.SetActive(false);

        var tabs = Kit.TabsHeader(column);
        tabs.Transform.Top(112, TabsTop);
        _btnTotalScore = Kit.SegmentTab(tabs, StringId.TotalScoreTitie);
        _btnBestScore = Kit.SegmentTab(tabs, StringId.BestScoreTitle);
        _totalScoreNotificationIndicator = Dot(_btnTotalScore);
        _bestScoreNotificationIndicator = Dot(_btnBestScore);

        // Creates a tab's dot switched off; the presenter turns it on when that board has news.
        static SceneObject Dot(MenuTabButton tab)
        {
            var dot = Kit.NotificationDot(tab.Object);
            dot.SetActive(false);
            return dot;
        }
    }

    private void BuildBoards(SceneObject boards)
    {
        // The pager has to exist before BuildBoard runs, which adds its page to it. Total score
        // goes first, because the scene knows it as page 0 and best score as page 1.
        _viewPager = Kit.Pager(boards);
        (_totalScoreUsersListView, _totalScoreMyUser, _totalScoreMyUserView) = BuildBoard("TotalScore");
        (_bestScoreUsersListView, _bestScoreMyUser, _bestScoreMyUserView) = BuildBoard("BestScore");

        var column = Kit.Column(boards);
        // The hint lies outside the pager, so one footer serves both boards and stays in place
        // while the pages move.
        _joinTournamentHint = Ranking.BuildFooter(column, CardBottom);
        var hint = Kit.Surface(_joinTournamentHint, Palette.PrimarySoft, 32, "Hint");
        hint.Transform.Bottom(UserRow.Height, UserRow.CardInset, UserRow.CardInset, UserRow.CardInset);
        Kit.Text(hint.Object, StringId.TournametPalyToJoinMessage, face: FontFace.Medium, color: Palette.Primary).Transform.Fill(40, 0, 40);
    }

    /// <summary>
    /// Builds one page of the pager and returns what the scene needs of it: the list, the holder of
    /// the pinned row, which is switched on and off, and the view inside, which is filled with the
    /// player's data.
    /// </summary>
    private (TournamentLeaderboardListView List, SceneObject MyUser, TournamentUserView MyUserView) BuildBoard(string name)
    {
        var page = Kit.Column(new SceneObject(name, _viewPager.Content.Object));
        var card = Kit.Card(page);
        card.Transform.Fill(0, CardTop, 0, CardBottom);
        var list = Ranking.BuildList<TournamentLeaderboardListView>(card);
        (list.PlacesToFill, list.BuildFreePlace) = (LastFreePlace, BuildFreePlace);

        var (pinned, row) = Ranking.BuildPinnedRow(card, _tournamentUserViewRef);
        return (list, pinned, row);
    }

    /// <summary>A seat that nobody has taken yet.</summary>
    private static SceneObject BuildFreePlace(SceneObject list, int place)
    {
        var item = new SceneObject("FreePlace", list);
        var row = UserRow.Build(item);
        // Places count from 1 and go down from the top: place 1 is at 0, place 3 at -2 *
        // UserRow.Height.
        item.Transform.Place(new Vector2(0.5f, 1), UserRow.Width, UserRow.Height, 0, (1 - place) * UserRow.Height);
        // Free seats fade towards the bottom: place 1 has an alpha of 1, place 2 of 0.8 and place
        // 5 of 0.2. The 1f matters, as whole numbers would be divided without a remainder.
        item.Add<CanvasGroup>(group => group.Alpha = 1 - (place - 1f) / LastFreePlace);
        row.Position.Text = place.ToString(CultureInfo.InvariantCulture);
        // There is no player behind this row, so its background lets touches through.
        row.Background.CatchesPointer = false;
        return item;
    }

    private static SceneObject BuildEmptyView(SceneObject column)
    {
        var empty = Kit.Card(column);
        // The same area as the cards of the boards, so that nothing jumps when one replaces the
        // other.
        empty.Transform.Fill(0, CardTop, 0, CardBottom);
        var content = new SceneObject("Invitation", empty);
        content.Transform.Center(Kit.ContentWidth - 120, 860);
        Kit.Picture(content, 864, 576).SetImage("Tournament/tournament_tutorial_1");
        // Reaches the picture as the first child, so nothing may be added to the content before
        // it. It takes the top 576; the title follows from 630 to 710 and the message from 720 to
        // 840, within the height of 860.
        content.Children[0].Transform.Top(576);
        Kit.Text(content, StringId.TournametBeFirst, Kit.FontSize.Title, FontFace.Bold).Transform.Top(80, 630);
        Kit.Paragraph(content, StringId.TournametNoParticipantsMessage).Transform.Top(120, 720, 60, 60);
        empty.SetActive(false);
        return empty;
    }
}
