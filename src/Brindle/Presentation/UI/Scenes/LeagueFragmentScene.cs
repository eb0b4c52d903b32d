/*
 * Connects the league page to its presenter, which loads the data and sends back the ladder, the
 * players and the content states. Two adapters, created while binding, carry the data into the
 * album and the list, so no data may arrive before that. When the countdown runs out, the page
 * shows the league as completed, waits a moment and loads everything again. Scrolling is posted
 * and not done at once.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's page about the player's league: the ladder of all leagues, and the players of his own by zone.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LeagueFragmentScene
    : BrindleFragmentScene<ILeagueFragmentContract.ILeagueFragmentPresenter, LeagueFragmentPresenter>, ILeagueFragmentContract.ILeagueFragmentView
{
    public const string Endpoint = "LeagueFragment";

    private LeagueRecyclerItemsAdapter _playersAdapter = null!;
    private PlayerLeagueAlbumItemsAdapter _leagueAlbumItemsAdapter = null!;

    /// <summary>
    /// Governs the page as a whole; the states of the player list below matter only while this one
    /// is Available.
    /// </summary>
    public void SetContentState(ContentState contentState)
    {
        _content.SetActive(contentState == ContentState.Available);
        _loadingIndicator.SetActive(contentState == ContentState.Loading);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    public void SetPlayersContentState(ContentState contentState)
    {
        _playersList.Object.SetActive(contentState == ContentState.Available);
        _playersLoadingIndicator.SetActive(contentState == ContentState.Loading);
        _playersEmptyView.SetActive(contentState == ContentState.Empty);
    }

    public void SetPlayerLeague(PlayerLeagueViewModel playerLeague)
    {
        ShowHeader(playerLeague.IsCompleted);
        // Without a league there is no end date, so the running header is shown but the timer is
        // not set. With a completed league the timer is not needed.
        if (playerLeague.IsCompleted || playerLeague.League is not { } league)
            return;

        // Set before the date, so that an ending countdown finds its action.
        _leagueDurationTimer.SetOnTimerEndsAction(ShowEnd);
        _leagueDurationTimer.SetEndDate(league.EndDate);
    }

    public void SetLeaguePlayers(List<LeagueRecyclerItemViewModel> players) => _playersAdapter.SetData(players);

    public void SetLeaguesOverview(List<PlayerLeagueOverviewViewModel> leagues) => _leagueAlbumItemsAdapter.SetData(leagues);

    /// <summary>
    /// The notice is a child of the list, so even when made visible it shows only while the players
    /// are Available.
    /// </summary>
    public void SetNotInLeagueIndicatorVisible(bool visible) => _indicatorNotInLeague.SetVisible(visible);

    public void OpenPlayerProfile(string playerId) => Navigator.OpenPlayerProfileDialog(playerId);

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    public override void GoBack() => Navigator.GoBackOrDefault();

    /// <remarks>What stands above the player stays in sight: it may be the header of his zone.</remarks>
    public void ScrollToPlayerPosition(int position, bool smoothScroll) =>
        Post(() => RankingParts.ScrollTo(_playersList, Math.Max(position - 1, 0), _playersAdapter.GetItemsCount(), smoothScroll));

    /// <summary>
    /// A smooth scroll travels to the league, any other jumps there. The position counts leagues as
    /// they were given to SetLeaguesOverview.
    /// </summary>
    public void ScrollToPlayerLeague(int position, bool smoothScroll) => Post(() =>
    {
        if (smoothScroll)
            _leaguesAlbum.SmoothScrollTo(position);
        else
            _leaguesAlbum.ScrollTo(position);
    });

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        // The setters and the scroll to the player use this adapter without a null check, so
        // binding has to be done before the presenter sends anything.
        _playersAdapter = new(s_leagueRecyclerItemViewRef) { OnPlayerClickListener = Presenter.OnPlayerClick };
        _leagueAlbumItemsAdapter = new(s_playerLeagueAlbumItemViewRef);
        // Set before the adapter, so that the handler is already there when the first pages are
        // laid out.
        _leaguesAlbum.OnPageTransitionListener = new PlayerLeagueAlbumItemTransitionHandler();
        _leaguesAlbum.SetAdapter(_leagueAlbumItemsAdapter);
        _playersList.SetAdapter(_playersAdapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Not awaited: the opening is tracked at once, whether or not the load succeeds later.
        Presenter.LoadData().Forget();
        Presenter.TrackLeagueFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void ShowEnd()
    {
        ShowHeader(isCompleted: true);
        // Starts the same load as on creation, but only after the pause, so that the player sees
        // the completed header first.
        PostDelay(() => Presenter.LoadData().Forget(), RankingParts.SecondsToSeeTheEnd);
    }

    /// <summary>
    /// Switches both headers together, so that one of them is shown and never both.
    /// </summary>
    private void ShowHeader(bool isCompleted)
    {
        _leagueCompletedHeader.SetActive(isCompleted);
        _leagueInProgressHeader.SetActive(!isCompleted);
    }
}
