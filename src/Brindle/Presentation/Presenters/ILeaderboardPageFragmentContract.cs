using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILeaderboardPageFragmentContract
{
    interface ILeaderboardPageFragmentView : IView
    {
        void SetPlayerTournament(PlayerTournamentViewModel playerTournament);

        void SetTournamentPlayers(List<TournamentPlayerViewModel> players);

        void SetContentState(ContentState contentState);

        void SetPlayersContentState(ContentState contentState);

        void OpenPlayerProfile(string playerId);

        /// <param name="position">The row's place in the list, from 0.</param>
        void ScrollToPlayerPosition(int position, bool smoothScroll);

        /// <summary>Tells the player that he is not in the ranking yet.</summary>
        void SetNotInLeaderboardInidicatorVisible(bool visible);
    }

    interface ILeaderboardPageFragmentPresenter : IPresenter<ILeaderboardPageFragmentView>
    {
        /// <summary>Shows what this device knows of a ranking, then what the cloud says.</summary>
        Task LoadData(LeaderboardPage leaderboardPage);

        void OnPlayerClick(TournamentPlayerViewModel player);
    }
}
