/*
 * Fills the leaderboard and keeps the player's own row in view. The presenter delivers the best
 * players and the player's entry separately: the first go to the list's adapter, the second is
 * bound to the pinned row. UpdateMyUser then shows that row whenever the list's own copy is out of
 * sight, after new data and after each scroll. Taps on rows, on the pinned row and on the buttons
 * go to the presenter.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The best players by their best game. The player's own row never gets out of sight.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LeaderboardScene
    : ZandleScene<ILeaderboardContract.ILeaderboardPresenter, LeaderboardPresenter>, ILeaderboardContract.ILeaderboardView
{
    public const string Endpoint = "Leaderboard";

    private LeaderboardUsersAdapter _leaderboardUsersAdapter = null!;

    /// <summary>The screen is there at once, while it still appears.</summary>
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();

    public void SetBestPlayers(string myUserId, List<LeaderboardUserViewModel> bestPlayers)
    {
        // The adapter has to get its data first, as UpdateMyUser below reads MyUserIndex from it.
        _leaderboardUsersAdapter.SetData(myUserId, bestPlayers);
        _invitation.SetActive(bestPlayers.Count <= RowsAboveInvitation);
        // The invitation begins where the rows end: with 3 players it starts three row heights
        // down and takes what is left.
        _invitation.Transform.Fill(top: bestPlayers.Count * UserRow.Height);
        UpdateMyUser();
    }

    /// <summary>
    /// Only fills the pinned row; whether it is seen is up to UpdateMyUser.
    /// </summary>
    public void SetMyUser(LeaderboardUserViewModel leaderboardUser, bool isMyUserInBestPlayers) =>
        LeaderboardUserViewBinder.Default.Bind(_myUserView, leaderboardUser, me: true);

    public void OpenIllustrationsDialog(IllustrationsDialogViewModel data) => Navigator.OpenIllustrationsDialog(this, data);

    public void OpenProfileDialog(ProfileDialogViewModel data) => Navigator.OpenProfileDialog(this, data);

    public void Close() => GoBack();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _myUserView.OnClickListener = _ => Presenter.OnMyUserClick();
        // Made here because the presenter's first SetBestPlayers needs it, so binding must come
        // before Presenter.OnCreateView.
        _leaderboardUsersAdapter = new(_leaderboardUserViewRef) { OnClickListener = row => Presenter.OnLeaderboardItemClick(row) };
        _leaderboardUsersListView.SetAdapter(_leaderboardUsersAdapter);
        // Scrolling can bring the player's row into the list or take it out, so the pinned row is
        // checked again each time.
        _leaderboardUsersListView.OnScrollListener = _ => UpdateMyUser();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void UpdateMyUser() =>
        _pinnedRow.SetActive(Ranking.IsOutOfSight(_leaderboardUsersListView, _leaderboardUsersAdapter.MyUserIndex));
}
