/*
 * Builds the league page: a sideways ladder of leagues above, a card with the player list below,
 * and the time strip in the row of the header buttons. All that depends on loaded data hangs under
 * one content object that starts hidden, while the header, the spinner and the empty view stand
 * beside it. The ladder needs special clipping, because its neighbouring pages have to be seen
 * beyond the edges of the album.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeagueFragmentScene
{
    private const float LadderTop = 96;
    private const float LadderHeight = 400;
    /// <summary>
    /// Room added to the clipped area above the ladder; BuildLadder takes it off again when it
    /// places the album.
    /// </summary>
    private const float LightAbove = 100;
    private const float LadderPageWidth = 680;
    /// <summary>
    /// The player card begins here, one header and one ladder height below the top.
    /// </summary>
    private const float ListTop = RankingParts.HeaderHeight + LadderHeight;

    private static readonly Template<LeagueRecyclerItemView> s_leagueRecyclerItemViewRef = new(LeagueRecyclerItemView.Build);
    private static readonly Template<PlayerLeagueAlbumItemView> s_playerLeagueAlbumItemViewRef = new(PlayerLeagueAlbumItemView.Build);

    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private SceneObject _content = null!;
    private SceneObject _loadingIndicator = null!;
    private SceneObject _emptyView = null!;
    private SceneObject _playersLoadingIndicator = null!;
    private SceneObject _playersEmptyView = null!;
    private TimerView _leagueDurationTimer = null!;
    private SceneObject _leagueInProgressHeader = null!;
    private SceneObject _leagueCompletedHeader = null!;
    private StubView _indicatorNotInLeague = null!;
    private ListView _playersList = null!;
    private AlbumView _leaguesAlbum = null!;

    public static void Register() => SceneRegistry.Register<LeagueFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var area = MainMenuScene.PageArea(AddFadingContent());
        _content = new SceneObject("League", area);
        _content.SetActive(false);
        BuildLadder(_content);

        var page = Kit.Column(_content);
        var time = new SceneObject("Time", page);
        // Shares the header's row; the 120 on either side keeps it clear of the back and info
        // buttons.
        time.Transform.Top(RankingParts.HeaderHeight, 0, 120, 120);
        (_leagueInProgressHeader, _leagueCompletedHeader, _leagueDurationTimer) = RankingParts.Time(time);
        BuildPlayers(page);

        // A column of its own outside the content, so that the way back stays usable while the
        // league is loading or missing.
        var column = Kit.Column(area);
        (_btnBack, _btnInfo) = RankingParts.Header(column);
        _loadingIndicator = Kit.Spinner(column).Object;
        _emptyView = Kit.Stub(column, Icons.Trophy, StringId.LeagueNotLoadedMessage).Object;
        _emptyView.SetActive(false);
    }

    /// <remarks>A page is narrower than the screen, so that the neighbours of the league in the middle are in sight, but no others.</remarks>
    private void BuildLadder(SceneObject content)
    {
        var sight = Kit.Column(content, Screen.ReferenceWidth);
        // Makes the clipped area 200 taller, 100 of it above the content's top, so that what
        // reaches over the ladder is not cut off.
        sight.Transform.SizeDelta += new Vector2(0, 2 * LightAbove);
        sight.Add<Clip>();
        _leaguesAlbum = Kit.Album(sight);
        // The top of the clipped area lies 100 higher, so 96 + 100 = 196 below it is again 96
        // below the content's own top.
        _leaguesAlbum.Transform.Place(new(0.5f, 1), LadderPageWidth, LadderHeight, 0, -LadderTop - LightAbove);
        // The album's own clip would cut at the page width of 680 and hide the neighbours. The
        // wider clip set on its parent does the cutting instead. The album has to come with a
        // Clip, or this line throws.
        _leaguesAlbum.Object.Get<Clip>()!.Enabled = false;
    }

    private void BuildPlayers(SceneObject page)
    {
        var card = Kit.Card(page);
        card.Transform.Fill(top: ListTop, bottom: RankingParts.NoticeMargin);
        _playersList = Kit.List(card, PlayerItemView.Height, rowWidth: PlayerItemView.Width, margin: 0);
        // This list fills the whole card without an inset, so its clip takes the card's corner
        // radius to keep rows inside the rounded corners.
        _playersList.Object.Get<Clip>()!.CornerRadius = Kit.CardRadius;
        // The first zone's header is flush with the card.
        _playersList.Object.Get<ListViewParams>()!.Padding =
            new(0, -LeagueZoneHeaderView.SpaceAbove, RankingParts.NoticeRoom - LeagueZoneHeaderView.SpaceAbove);
        _playersLoadingIndicator = Kit.Spinner(card).Object;
        _playersEmptyView = Kit.Stub(card, Icons.People, StringId.TournametNoParticipantsMessage).Object;
        _playersEmptyView.SetActive(false);
        // Hangs on the list itself, so it disappears whenever the list is switched off.
        _indicatorNotInLeague = RankingParts.Notice(_playersList.Object, StringId.LeagueJoinMessage);
    }
}
