/*
 * Builds the leagues' tournament page: the time strip between the header buttons, the card that
 * leads to the player's league, and below it the card with the list of players. These three hang
 * under a content object that starts hidden, while header, spinner and empty view are its
 * neighbours and work without data.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeagueTourneyFragmentScene
{
    /// <summary>
    /// Space between the league card and the player card.
    /// </summary>
    private const float Gap = 32;

    private static readonly Template<TournamentPlayerItemView> s_tournamentPlayerViewRef = new(TournamentPlayerItemView.Build);

    private AbstractButton _btnInfo = null!;
    private AbstractButton _btnBack = null!;
    private LeagueCardView _leagueCardView = null!;
    private SceneObject _content = null!;
    private SceneObject _loaderView = null!;
    private SceneObject _emptyView = null!;
    private SceneObject _playersLoadingIndicator = null!;
    private SceneObject _playersEmptyView = null!;
    private TimerView _tournamentDurationTimer = null!;
    private SceneObject _tournamentInProgressHeader = null!;
    private SceneObject _tournamentCompletedHeader = null!;
    private ListView _recyclerView = null!;
    private StubView _indicatorNotInTournament = null!;

    public static void Register() => SceneRegistry.Register<LeagueTourneyFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = Kit.Column(MainMenuScene.PageArea(AddFadingContent()));
        _content = new SceneObject("Tournament", page);
        // Content and empty view start switched off and the spinner does not, so the page opens as
        // loading.
        _content.SetActive(false);
        var time = new SceneObject("Time", _content);
        // Lies in the same row as the header buttons, hence the 120 kept free on either side.
        time.Transform.Top(RankingParts.HeaderHeight, 0, 120, 120);
        (_tournamentInProgressHeader, _tournamentCompletedHeader, _tournamentDurationTimer) = RankingParts.Time(time);
        _leagueCardView = LeagueCardView.Build(_content);
        // Follows directly below the header row, one header height from the top.
        _leagueCardView.Transform.Top(CompetitionCardView.Height, RankingParts.HeaderHeight);
        BuildPlayers(_content);

        (_btnBack, _btnInfo) = RankingParts.Header(page);
        _loaderView = Kit.Spinner(page).Object;
        _emptyView = Kit.Stub(page, Icons.Trophy, StringId.LeagueNotLoadedMessage).Object;
        _emptyView.SetActive(false);
    }

    private void BuildPlayers(SceneObject content)
    {
        var card = Kit.Card(content);
        // The sum of all that stands above: header row, league card and a gap of 32. It has to
        // follow any change in their heights, or the two cards would overlap.
        card.Transform.Fill(top: RankingParts.HeaderHeight + CompetitionCardView.Height + Gap, bottom: RankingParts.NoticeMargin);
        _recyclerView = Kit.List(card, PlayerItemView.Height, rowWidth: PlayerItemView.Width, margin: 0);
        // The inset above and below keeps the rows off the card's edges.
        _recyclerView.Transform.Fill(0, PlayerItemView.CardInset, 0, PlayerItemView.CardInset);
        // Room for the notice, so that the list can make way for it.
        _recyclerView.Object.Get<ListViewParams>()!.Padding = new(0, 0, RankingParts.NoticeRoom);
        _playersLoadingIndicator = Kit.Spinner(card).Object;
        _playersEmptyView = Kit.Stub(card, Icons.People, StringId.TournametNoParticipantsMessage).Object;
        _playersEmptyView.SetActive(false);
        // A child of the list, so it is hidden along with it while players are loading or there
        // are none.
        _indicatorNotInTournament = RankingParts.Notice(_recyclerView.Object, StringId.TournametPalyToJoinMessage);
    }
}
