/*
 * Fills one ranking with data and keeps it current. Creating the scene attaches the presenter and
 * starts a load for the page named in the arguments; the presenter then delivers players,
 * tournament and content states through the setters. When the countdown ends, the header changes
 * to completed and, after a pause, the same load runs again. The list adapter is created while
 * binding, so players can only be set after that.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>One ranking: the best three in their laurels, and the list of all.</summary>
public sealed partial class LeaderboardPageFragmentScene
    : BrindleFragmentScene<ILeaderboardPageFragmentContract.ILeaderboardPageFragmentPresenter, LeaderboardPageFragmentPresenter>,
        ILeaderboardPageFragmentContract.ILeaderboardPageFragmentView
{
    /// <summary>
    /// An endpoint only selects the layout at registration. Which ranking gets loaded is read from
    /// the arguments.
    /// </summary>
    public const string LeaderboardPageDailyEndpoint = "LeaderboardPageDailyFragment";
    public const string LeaderboardPageMonthlyEndpoint = "LeaderboardPageMonthlyFragment";
    public const string LeaderboardPageOverviewEndpoint = "LeaderboardPageOverviewFragment";

    private TournamentPlayersAdapter _tournamentPlayerAdapter = null!;

    public void SetPlayerTournament(PlayerTournamentViewModel playerTournament)
    {
        ShowHeader(playerTournament.IsTournamentCompleted);
        // A completed tournament has nothing to count down, so the timer is left alone.
        if (playerTournament.IsTournamentCompleted)
            return;

        // The action is set before the date, so that it is in place when the countdown starts.
        _tournamentDurationTimer.SetOnTimerEndsAction(ShowProcessingResultsHeader);
        _tournamentDurationTimer.SetEndDate(playerTournament.TournamentEndDate);
    }

    public void SetTournamentPlayers(List<TournamentPlayerViewModel> players)
    {
        // The list gets all players, including the three who also stand on the podium.
        _tournamentPlayerAdapter.SetData(players);
        for (var i = 0; i < _firstPlaces.Length; i++)
        {
            // Gives null beyond the end of the list. With two players, the third place is bound to
            // null and loses its listener, so it cannot open the profile of someone from an
            // earlier load.
            var player = players.ElementAtOrDefault(i);
            LaurelAvatarViewBinder.Default.Bind(_firstPlaces[i], player);
            _firstPlaces[i].Avatar.OnClickListener = player is null ? null : _ => Presenter.OnPlayerClick(player);
        }
    }

    public void SetContentState(ContentState contentState)
    {
        // Each object is active in its own state only, so a single call also hides what the
        // previous state showed.
        _loadingIndicator.SetActive(contentState == ContentState.Loading);
        _content.SetActive(contentState == ContentState.Available);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    public void SetPlayersContentState(ContentState contentState)
    {
        // These three lie inside the content, so they can be seen only while SetContentState has
        // it Available.
        _playersLoadingIndicator.SetActive(contentState == ContentState.Loading);
        _recyclerView.Object.SetActive(contentState == ContentState.Available);
        _playersEmptyView.SetActive(contentState == ContentState.Empty);
    }

    public void OpenPlayerProfile(string playerId) => Navigator.OpenPlayerProfileDialog(playerId);

    /// <summary>
    /// The scroll is posted instead of done at once, and the number of items is read only when it
    /// runs, so it counts the players set by then.
    /// </summary>
    public void ScrollToPlayerPosition(int position, bool smoothScroll) =>
        Post(() => RankingParts.ScrollTo(_recyclerView, position, _tournamentPlayerAdapter.GetItemsCount(), smoothScroll));

    public void SetNotInLeaderboardInidicatorVisible(bool visible) => _indicatorNotInLeaderboard.SetVisible(visible);

    protected override void BindView()
    {
        _tournamentPlayerAdapter = new(s_tournamentPlayerViewRef) { OnClickListener = Presenter.OnPlayerClick };
        _recyclerView.SetAdapter(_tournamentPlayerAdapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        LoadData();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// Without a page in the arguments the daily ranking is loaded. The task is not awaited, so
    /// callers go on before the data is there.
    /// </summary>
    private void LoadData() => Presenter.LoadData(Args.Get(OpenSceneArgs.PageKey, LeaderboardPage.Daily)).Forget();

    private void ShowProcessingResultsHeader()
    {
        ShowHeader(isCompleted: true);
        // The pause leaves the completed header in sight for a while before the reload replaces it
        // with what the presenter delivers.
        PostDelay(LoadData, RankingParts.SecondsToSeeTheEnd);
    }

    private void ShowHeader(bool isCompleted)
    {
        _tournamentCompletedHeader.SetActive(isCompleted);
        _tournamentInProgressHeader.SetActive(!isCompleted);
    }

    /// <summary>Which ranking to show.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        public const string PageKey = "";

        /// <summary>
        /// Stored under the key that LoadData reads; the two have to stay the same.
        /// </summary>
        public OpenSceneArgs(LeaderboardPage page) => Set(PageKey, page);
    }
}
