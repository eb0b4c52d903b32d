using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeaderboardPageFragmentScene
{
    private const float TimeHeight = 56;
    private const float WinnerSize = 320;
    private const float RunnerUpSize = 264;
    private const float PodiumStep = 328;
    private const float PodiumMargin = 20;
    private const float NoticeHeight = 96;
    private const float NoticeMargin = 24;
    private const float MistHeight = 40;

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
    private LaurelAvatarView[] _firstPlaces = [];

    public static void Register()
    {
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageDailyEndpoint, static scene => scene.Build(isTournament: true));
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageMonthlyEndpoint, static scene => scene.Build(isTournament: true));
        SceneRegistry.Register<LeaderboardPageFragmentScene>(LeaderboardPageOverviewEndpoint, static scene => scene.Build(isTournament: false));
    }

    private void Build(bool isTournament)
    {
        Kit.Background(Object);
        var page = Kit.Column(LeaderboardFragmentScene.PageArea(AddFadingContent()));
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
        _tournamentInProgressHeader = new SceneObject("TimeLeft", content);
        _tournamentInProgressHeader.Transform.Top(TimeHeight);
        var row = new SceneObject("Time", _tournamentInProgressHeader);
        Kit.FitWidth(row, TimeHeight, 100, Kit.ContentWidth, 0);
        row.Get<RowLayout>()!.Spacing = 12;
        if (isTournament)
            Kit.Icon(row, Icons.Clock, 40, Palette.MutedInk);
        var time = Kit.Text(row, string.Empty, 36, color: Palette.MutedInk);
        var endText = isTournament ? StringId.LeaderboardCountingText : StringId.LeaderboardTop100Title;
        _tournamentDurationTimer = row.Add<TimerView>(timer => (timer.Text, timer.EndString) = (time, endText));

        var completed = Kit.Text(content, StringId.LeaderboardCountingText, 36, color: Palette.MutedInk);
        completed.Transform.Top(TimeHeight);
        _tournamentCompletedHeader = completed.Object;
        _tournamentCompletedHeader.SetActive(false);
    }

    private void BuildPodium(SceneObject content)
    {
        var podium = new SceneObject("Podium", content);
        podium.Transform.Top(s_podiumHeight, TimeHeight);
        var places = new LaurelAvatarView[3];
        for (var i = places.Length - 1; i >= 0; i--)
        {
            var diameter = i == 0 ? WinnerSize : RunnerUpSize;
            places[i] = LaurelAvatarView.Build(podium, diameter, position: i + 1);
            places[i].Transform.Place(new(0.5f, 0), diameter, LaurelAvatarView.HeightOf(diameter), s_podiumSides[i] * PodiumStep, PodiumMargin);
        }

        _firstPlaces = places;
    }

    private void BuildPlayers(SceneObject content)
    {
        var card = Kit.Card(content);
        card.Transform.Fill(top: TimeHeight + s_podiumHeight, bottom: NoticeMargin);
        _recyclerView = Kit.List(card, PlayerItemView.Height, rowWidth: PlayerItemView.Width, margin: 0);
        _recyclerView.Transform.Fill(0, PlayerItemView.CardInset, 0, PlayerItemView.CardInset);
        _recyclerView.Object.Get<ListViewParams>()!.Padding = new(0, 0, NoticeHeight + 2 * NoticeMargin);
        _playersLoadingIndicator = Kit.Spinner(card).Object;
        _playersEmptyView = Kit.Stub(card, Icons.People, StringId.TournametNoParticipantsMessage).Object;
        _playersEmptyView.SetActive(false);
        _indicatorNotInLeaderboard = BuildNotice(card);
    }

    /// <remarks>The rows fade away above it.</remarks>
    private static StubView BuildNotice(SceneObject card)
    {
        var notice = new SceneObject("NotInLeaderboard", card);
        notice.Transform.Bottom(NoticeHeight + 2 * NoticeMargin + MistHeight);
        var content = new SceneObject("Content", notice);
        content.SetActive(false);
        var mist = Kit.Surface(content, Color.White, 0, "Mist");
        mist.Gradient = new(Palette.Card.WithAlpha(0), Palette.Card);
        mist.Transform.Top(MistHeight);
        Kit.Surface(content, Palette.Card, Kit.CardRadius, "Ground").Transform.Fill(top: MistHeight);

        var face = Kit.Surface(content, Palette.RewardSoft, name: "Face");
        face.Transform.Bottom(NoticeHeight, NoticeMargin, NoticeMargin, NoticeMargin);
        var message = Kit.Text(face.Object, StringId.TournametPalyToJoinMessage, face: FontFace.Medium, color: Palette.RewardInk);
        message.Transform.Fill(40, 0, 40);
        var (enter, exit) = Kit.FadeTransition(content);
        return notice.Add<StubView>(view =>
            (view.Content, view.Message, view.EnterAnimation, view.ExitAnimation) = (content, message.Object.Get<LocalizedText>()!, enter, exit));
    }
}
