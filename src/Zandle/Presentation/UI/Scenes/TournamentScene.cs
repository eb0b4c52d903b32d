/*
 * Shows the tournament's two leaderboards and its timer as the presenter dictates. BindView
 * creates the timer and the adapters and sends clicks to the presenter, which then fills the
 * screen through the public methods. Each board has a list and a pinned copy of the player's row,
 * and whether the copy is seen is checked again after new data, scrolling and move animations.
 * Both boards share one switch between tables and invitation.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The tournament's season: who is ahead by all points and by the best game, and how long it still takes.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class TournamentScene
    : ZandleScene<ITournamentContract.ITournamentPresenter, TournamentPresenter>, ITournamentContract.ITournamentView
{
    public const string Endpoint = "Tournament";

    /// <summary>
    /// The indexes follow the order in which BuildBoards adds the pages.
    /// </summary>
    private const int TotalScorePage = 0;
    private const int BestScorePage = 1;

    /// <summary>
    /// Created in BindView, as are the adapters, so times and users can't be set before it has run.
    /// </summary>
    private TournamentTimer _tournamentTimer = null!;
    /// <summary>
    /// Kept as ids and turned into text when the time is shown. Title stands before the time left,
    /// Ended replaces it when the timer completes.
    /// </summary>
    private (StringId Title, StringId Ended) _timerTitle;
    private TournamentUsersAdapter _totalScoreUsersAdapter = null!;
    private TournamentUsersAdapter _bestScoreUsersAdapter = null!;

    /// <summary>The screen is there at once, while it still appears.</summary>
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();

    public void OpenPage(TournamentPage page) => _viewPager.SmoothScrollTo(IndexOf(page));

    public void SetActivePage(TournamentPage page) => _viewPager.ScrollTo(IndexOf(page));

    /// <summary>A tournament that is over keeps its name for as long as its tables are looked at.</summary>
    public void SetTitle(string title)
    {
        if (title.Length > 0)
            _title.Text = title;
    }

    /// <summary>
    /// Changes nothing on screen by itself; the new words appear with the next tick or at the end.
    /// It should come before SetTimerDuration, so that the first tick has its title.
    /// </summary>
    public void SetTimerTitle(StringId title, StringId ended) => _timerTitle = (title, ended);

    public void SetTimerDuration(DateTime duration) => _tournamentTimer.Start(duration);

    public void SetSandboxControlsVisible(bool visible) => _btnAddPlayers.SetVisible(visible);

    public void SetActiveJoinTournamentHint(bool active) => _joinTournamentHint.SetActive(active);

    /// <summary>
    /// The adapter gets the data first, because the check for the pinned row asks it for the
    /// player's index. An empty list brings up the invitation. The best-score setter uses the same
    /// switch, so the later of the two calls decides what is seen.
    /// </summary>
    public void SetTotalScoreLeaderboardUsers(string myUserId, List<TournamentUserViewModel> users)
    {
        _totalScoreUsersAdapter.SetData(myUserId, users);
        UpdateTotalScoreMyUser();
        ShowBoards(users.Count > 0);
    }

    /// <summary>
    /// Fills the pinned row but doesn't show it; that is up to UpdateTotalScoreMyUser.
    /// </summary>
    public void SetTotalScoreLeaderboardMyUser(TournamentUserViewModel? userData) => _totalScoreMyUserView.SetData(userData, isOwner: true);

    public void SetActiveTotalScoreLeaderboardNotification(bool active) => _totalScoreNotificationIndicator.SetActive(active);

    public void SetBestScoreLeaderboardUsers(string myUserId, List<TournamentUserViewModel> users)
    {
        _bestScoreUsersAdapter.SetData(myUserId, users);
        UpdateBestScoreMyUser();
        ShowBoards(users.Count > 0);
    }

    public void SetBestScoreLeaderboardMyUser(TournamentUserViewModel? userData) => _bestScoreMyUserView.SetData(userData, isOwner: true);

    public void SetActiveBestScoreLeaderboardNotification(bool active) => _bestScoreNotificationIndicator.SetActive(active);

    /// <summary>
    /// Moves the player's row on the board of the given page; another page value does nothing. The
    /// check for the pinned row runs right after the start, to hide it while the row travels, and
    /// again as the animation's callback, to show it if the new place is out of sight.
    /// </summary>
    public void ShowPlayerPositionChangedAnimation(TournamentPage activePage, int fromPosition, int toPosition)
    {
        if (activePage == TournamentPage.TotalScore)
        {
            _totalScoreUsersListView.PlayMoveItemAnimation(fromPosition, toPosition, UpdateTotalScoreMyUser);
            UpdateTotalScoreMyUser();
        }
        else if (activePage == TournamentPage.BestScore)
        {
            _bestScoreUsersListView.PlayMoveItemAnimation(fromPosition, toPosition, UpdateBestScoreMyUser);
            UpdateBestScoreMyUser();
        }
    }

    /// <summary>
    /// True means that the navigator returned something other than null. What the player chose in
    /// the dialog arrives separately, through OnDialogResult.
    /// </summary>
    public async Task<bool> OpenMessageBoxDialog(MessageBoxDialogViewModel data) => await Navigator.OpenMessageBoxDialog(this, data) is not null;

    public async Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel data) => await Navigator.OpenIllustrationsDialog(this, data) is not null;

    public void OpenGame(GameViewModel gameScene, InterstitialAdViewModel interstitialAd) => Navigator.OpenGame(gameScene, interstitialAd);

    public void OpenProfileDialog(ProfileDialogViewModel data) => Navigator.OpenProfileDialog(this, data);

    public void Close() => GoBack();

    protected override void BindView()
    {
        // The timer reports back through two callbacks: one with the time left as text, one when
        // it is over.
        _tournamentTimer = new(this) { OnTick = ShowTimeLeft, OnTimerComplete = ShowTimeIsOver };
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _btnTotalScore.OnClickListener = _ => Presenter.OnBtnTotalScoreClick();
        _btnBestScore.OnClickListener = _ => Presenter.OnBtnBestScoreClick();
        _btnStartGame.OnClickListener = _ => Presenter.OnBtnStartGameClick();
        _btnAddPlayers.OnClickListener = _ => Presenter.OnBtnAddPlayersClick();
        _totalScoreMyUserView.OnClickListener = _ => Presenter.OnMyUserClick();
        _bestScoreMyUserView.OnClickListener = _ => Presenter.OnMyUserClick();
        // Marks the tab from the page that is active, so the tabs stay right however the page was
        // changed.
        _viewPager.OnActivePageChangedListener = page => ShowActiveTab(page.ActivePageIndex);

        _totalScoreUsersAdapter = new(_tournamentUserViewRef) { OnClickListener = row => Presenter.OnTotalScoreUserClick(row) };
        _totalScoreUsersListView.SetAdapter(_totalScoreUsersAdapter);
        // Set after the adapter, since the handler reads the player's index from it. Scrolling can
        // bring the player's own row into view or out of it, so the pinned copy has to follow.
        _totalScoreUsersListView.OnScrollListener = _ => UpdateTotalScoreMyUser();
        _bestScoreUsersAdapter = new(_tournamentUserViewRef) { OnClickListener = row => Presenter.OnBestScoreUserClick(row) };
        _bestScoreUsersListView.SetAdapter(_bestScoreUsersAdapter);
        _bestScoreUsersListView.OnScrollListener = _ => UpdateBestScoreMyUser();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Comes after AttachView, because the presenter needs the view to fill it.
        Presenter.OnCreateView();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Passes on the results of the two kinds of dialog that the presenter waits for here;
        // others, such as the profile dialog, are left out.
        switch (dialog)
        {
            case MessageBoxDialogScene messageBox:
                Presenter.OnMessageBoxDialogResult(messageBox.Result);
                break;
            case IllustrationsDialogScene illustrations:
                Presenter.OnIllustrationsDialogResult(illustrations.Result);
                break;
        }
    }

    /// <summary>
    /// Handled as a click on the close button, so the presenter decides in both cases how the
    /// screen is left.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnLocalizationChanged() => Presenter.OnLanguageChanged();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// Translates the model's page into a pager index. Whatever isn't BestScore counts as the total
    /// score, so the result is 0 or 1.
    /// </summary>
    private static int IndexOf(TournamentPage page) => page == TournamentPage.BestScore ? BestScorePage : TotalScorePage;

    private void ShowActiveTab(int page)
    {
        _btnTotalScore.IsSelected = page == TotalScorePage;
        _btnBestScore.IsSelected = page == BestScorePage;
    }

    /// <summary>
    /// The two are set as opposites, since they fill the same area and would otherwise cover each
    /// other.
    /// </summary>
    private void ShowBoards(bool visible)
    {
        _tournamentView.SetActive(visible);
        _emptyView.SetActive(!visible);
    }

    /// <summary>
    /// To be called after anything that moves the player's row or the list. If the player is at
    /// index 40 and rows 0 to 7 are in view, the pinned row appears; once row 40 is scrolled into
    /// view, it goes.
    /// </summary>
    private void UpdateTotalScoreMyUser() => UpdateMyUser(_totalScoreMyUser, _totalScoreUsersListView, _totalScoreUsersAdapter);

    private void UpdateBestScoreMyUser() => UpdateMyUser(_bestScoreMyUser, _bestScoreUsersListView, _bestScoreUsersAdapter);

    /// <summary>The player's row stays in sight: where the list does not show it, it is pinned below.</summary>
    private static void UpdateMyUser(SceneObject myUser, TournamentLeaderboardListView list, TournamentUsersAdapter adapter) =>
        myUser.SetActive(!list.IsMoveItemAnimationActive && Ranking.IsOutOfSight(list, adapter.MyUserIndex));

    /// <summary>
    /// The time may begin with blanks, which are cut so that one space stands after the title:
    /// "Ends in" and " 05:10" become "Ends in 05:10".
    /// </summary>
    private void ShowTimeLeft(string time) => ShowTime($"{_timerTitle.Title.ToText()} {time.TrimStart()}");

    private void ShowTimeIsOver() => ShowTime(_timerTitle.Ended.ToText());

    private void ShowTime(string text)
    {
        // The timer is built hidden, so the first text also makes it appear.
        _timer.SetActive(true);
        _timerText.Text = text;
    }
}
