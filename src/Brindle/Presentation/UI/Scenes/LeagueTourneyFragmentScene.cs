/*
 * Shows the leagues' tournament and passes clicks on players, the league card and the header
 * buttons to the presenter. On creation the league card is set to loading, then the presenter is
 * attached and starts to load; league, tournament and players come back through separate setters.
 * An ended countdown marks the tournament as completed and, after a pause, starts the same load
 * again.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's page about the leagues' tournament: the way to the player's league, and who leads.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LeagueTourneyFragmentScene
    : BrindleFragmentScene<ILeagueTourneyFragmentContract.ILeagueTourneyFragmentPresenter, LeagueTourneyFragmentPresenter>,
        ILeagueTourneyFragmentContract.ILeagueTourneyFragmentView
{
    public const string Endpoint = "LeagueTourneyFragment";

    /// <summary>
    /// Created while binding; setting players or scrolling needs it, so neither may happen earlier.
    /// </summary>
    private TournamentPlayersAdapter _tournamentPlayerAdapter = null!;

    public void SetContentState(ContentState contentState)
    {
        _loaderView.SetActive(contentState == ContentState.Loading);
        _content.SetActive(contentState == ContentState.Available);
        _emptyView.SetActive(contentState == ContentState.Empty);
    }

    /// <summary>
    /// Decides between list, spinner and empty view inside the content, so it has no visible effect
    /// until the page itself is Available.
    /// </summary>
    public void SetPlayersContentState(ContentState contentState)
    {
        _recyclerView.Object.SetActive(contentState == ContentState.Available);
        _playersLoadingIndicator.SetActive(contentState == ContentState.Loading);
        _playersEmptyView.SetActive(contentState == ContentState.Empty);
    }

    /// <summary>
    /// Also ends the loading look that the card was given on creation.
    /// </summary>
    public void SetLeague(PlayerLeagueViewModel league) => LeagueCardViewBinder.Default.Bind(_leagueCardView, league, loading: false);

    public void SetTournament(PlayerTournamentViewModel tournament)
    {
        ShowHeader(tournament.IsTournamentCompleted);
        // The countdown is started only for a running tournament; otherwise the completed header
        // is all there is to show.
        if (tournament.IsTournamentCompleted)
            return;

        // Goes before the end date, so that the countdown does not start without its action.
        _tournamentDurationTimer.SetOnTimerEndsAction(ShowEnd);
        _tournamentDurationTimer.SetEndDate(tournament.TournamentEndDate);
    }

    public void SetTournamentPlayers(List<TournamentPlayerViewModel> players) => _tournamentPlayerAdapter.SetData(players);

    public void OpenPlayerProfile(string playerId) => Navigator.OpenPlayerProfileDialog(playerId);

    /// <summary>
    /// Leads to the league page of the main menu, and without the offer to start a new game.
    /// </summary>
    public void OpenLeague() => Navigator.OpenMainMenu(MainMenuPage.League, withStartNewGameOption: false);

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    public void SetNotInTournamentIndicatorVisible(bool visible) => _indicatorNotInTournament.SetVisible(visible);

    public override void GoBack() => Navigator.GoBackOrDefault();

    /// <summary>
    /// Posted, so the item count is taken when the scroll runs and not when it is asked for.
    /// </summary>
    public void ScrollToPlayerPosition(int position, bool smoothScroll) =>
        Post(() => RankingParts.ScrollTo(_recyclerView, position, _tournamentPlayerAdapter.GetItemsCount(), smoothScroll));

    protected override void BindView()
    {
        _tournamentPlayerAdapter = new(s_tournamentPlayerViewRef) { OnClickListener = Presenter.OnPlayerProfileClick };
        _btnBack.OnClickListener = _ => Presenter.OnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnInfoClick();
        _leagueCardView.OnClickListener = _ => Presenter.OnLeagueCardClick();
        _recyclerView.SetAdapter(_tournamentPlayerAdapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Done before the presenter is attached, so that it cannot overwrite a league the
        // presenter has already delivered. Null is allowed here because there is no league yet.
        LeagueCardViewBinder.Default.Bind(_leagueCardView, null, loading: true);
        Presenter.AttachView(this);
        // The load runs on its own; the tracking call after it does not wait for the data.
        Presenter.LoadData().Forget();
        Presenter.TrackLeagueTourneyFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void ShowEnd()
    {
        ShowHeader(isCompleted: true);
        // Until the delay is over the page keeps its old players under the completed header.
        PostDelay(() => Presenter.LoadData().Forget(), RankingParts.SecondsToSeeTheEnd);
    }

    private void ShowHeader(bool isCompleted)
    {
        // The two headers get opposite values, so a reload that brings a running tournament also
        // takes the completed header away.
        _tournamentCompletedHeader.SetActive(isCompleted);
        _tournamentInProgressHeader.SetActive(!isCompleted);
    }
}
