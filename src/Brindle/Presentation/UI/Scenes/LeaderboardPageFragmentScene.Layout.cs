/*
 * Lays out a ranking page from top to bottom: a time strip, a podium for the best three and a card
 * with the list of players. The same class is registered under three endpoints, and a flag from
 * the registration decides whether the strip shows a countdown or a fixed title. Building fills
 * the fields that the rest of the class switches and binds, so it has to run before any of them is
 * used.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeaderboardPageFragmentScene
{
    private const float WinnerSize = 320;
    private const float RunnerUpSize = 264;
    /// <summary>
    /// Distance from the middle of the winner to the middle of a runner-up. Their half widths are
    /// 160 and 132, together 292, which leaves 36 between them.
    /// </summary>
    private const float PodiumStep = 328;
    private const float PodiumMargin = 20;

    /// <summary>
    /// Measured by the winner, the tallest of the three, so that the runners-up fit in as well.
    /// </summary>
    private static readonly float s_podiumHeight = LaurelAvatarView.HeightOf(WinnerSize) + PodiumMargin;

    /// <summary>The winner stands in the middle.</summary>
    private static readonly int[] s_podiumSides = [0, -1, 1];

    private static readonly Template<TournamentPlayerItemView> s_tournamentPlayerViewRef = new(TournamentPlayerItemView.Build);

    private SceneObject _content = null!;
    private SceneObject _loadingIndicator = null!;
    private SceneObject _emptyView = null!;
    private SceneObject _playersLoadingIndicator = null!;
    private SceneObject _playersEmptyView = null!;
    private TimerView _tournamentDurationTimer = null!;
    private SceneObject _tournamentInProgressHeader = null!;
    private SceneObject _tournamentCompletedHeader = null!;
    private ListView _recyclerView = null!;
    private StubView _indicatorNotInLeaderboard = null!;
    /// <summary>
    /// Filled in order of rank: index 0 is the winner. Empty until the podium is built.
    /// </summary>
    private LaurelAvatarView[] _firstPlaces = [];

    public static void Register()
    {
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageDailyEndpoint, static scene => scene.Build(isTournament: true));
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageMonthlyEndpoint, static scene => scene.Build(isTournament: true));
        // The overview has no end, so it alone is built without a countdown.
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageOverviewEndpoint, static scene => scene.Build(isTournament: false));
    }

    private void Build(bool isTournament)
    {
        Kit.Background(Object);
        var page = Kit.Column(LeaderboardFragmentScene.PageArea(AddFadingContent()));
        // The spinner is left active while the empty view and the content are switched off, so a
        // new page shows as loading until SetContentState is called.
        _loadingIndicator = Kit.Spinner(page).Object;
        _emptyView = Kit.Stub(page, Icons.Leaderboard, StringId.LeaderboardEmptyText).Object;
        _emptyView.SetActive(false);

        _content = new SceneObject("Ranking", page);
        _content.SetActive(false);
        BuildTime(_content, isTournament);
        BuildPodium(_content);
        BuildPlayers(_content);
    }

    /// <remarks>A ranking without an end says how many it lists instead.</remarks>
    private void BuildTime(SceneObject content, bool isTournament)
    {
        var time = new SceneObject("Time", content);
        time.Transform.Top(RankingParts.TimeHeight);
        (_tournamentInProgressHeader, _tournamentCompletedHeader, _tournamentDurationTimer) = RankingParts.Time(time);
        // Headers and timer are created for both kinds of ranking, so that their fields are set in
        // either case; a ranking without an end then hides the running header and puts a title in
        // its place.
        if (isTournament)
            return;

        _tournamentInProgressHeader.SetActive(false);
        Kit.Text(time, StringId.LeaderboardTop100Title, 36, color: Palette.MutedInk);
    }

    private void BuildPodium(SceneObject content)
    {
        var podium = new SceneObject("Podium", content);
        podium.Transform.Top(s_podiumHeight, RankingParts.TimeHeight);
        var places = new LaurelAvatarView[3];
        // Counts down so that the winner is created last, after both runners-up. The array stays
        // in order of rank all the same.
        for (var i = places.Length - 1; i >= 0; i--)
        {
            var diameter = i == 0 ? WinnerSize : RunnerUpSize;
            places[i] = LaurelAvatarView.Build(podium, diameter, position: i + 1);
            // The side times the step gives the horizontal place: 0 for the winner, -328 for the
            // second and 328 for the third.
            places[i].Transform.Place(new(0.5f, 0), diameter, LaurelAvatarView.HeightOf(diameter), s_podiumSides[i] * PodiumStep, PodiumMargin);
        }

        _firstPlaces = places;
    }

    private void BuildPlayers(SceneObject content)
    {
        var card = Kit.Card(content);
        // Starts where time strip and podium end. A change to either height moves the list along.
        card.Transform.Fill(top: RankingParts.TimeHeight + s_podiumHeight, bottom: RankingParts.NoticeMargin);
        _recyclerView = Kit.List(card, PlayerItemView.Height, rowWidth: PlayerItemView.Width, margin: 0);
        _recyclerView.Transform.Fill(0, PlayerItemView.CardInset, 0, PlayerItemView.CardInset);
        // Keeps room in the list's padding for the notice that lies over the card.
        _recyclerView.Object.Get<ListViewParams>()!.Padding = new(0, 0, RankingParts.NoticeRoom);
        _playersLoadingIndicator = Kit.Spinner(card).Object;
        _playersEmptyView = Kit.Stub(card, Icons.People, StringId.TournametNoParticipantsMessage).Object;
        _playersEmptyView.SetActive(false);
        // Hangs on the card and not on the list, so hiding the list does not hide the notice.
        _indicatorNotInLeaderboard = RankingParts.Notice(card, StringId.TournametPalyToJoinMessage);
    }
}
