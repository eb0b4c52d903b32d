/*
 * Pairs the all-time leaderboard with its presenter, which hands over the rows and the player's
 * own entry and turns clicks into dialogs or closing.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The best players of all time.</summary>
public interface ILeaderboardContract
{
    interface ILeaderboardView : IView
    {
        void SetBestPlayers(string myUserId, List<LeaderboardUserViewModel> bestPlayers);

        /// <summary>
        /// The own entry comes apart from the list, since the player may rank outside it; the flag
        /// says whether the list holds it too.
        /// </summary>
        void SetMyUser(LeaderboardUserViewModel leaderboardUser, bool isMyUserInBestPlayers);

        void OpenIllustrationsDialog(IllustrationsDialogViewModel data);

        void OpenProfileDialog(ProfileDialogViewModel data);

        void Close();
    }

    interface ILeaderboardPresenter : IPresenter<ILeaderboardView>
    {
        void OnCreateView();

        void OnBtnCloseClick();

        void OnBtnInfoClick();

        void OnMyUserClick();

        void OnLeaderboardItemClick(LeaderboardUserViewModel data);
    }
}
