using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IHomeFragmentContract
{
    interface IHomeFragmentView : IStartGameView
    {
        void SetBrindleGames(List<BrindleGameViewModel> brindleGames);

        void SetTurneyInfo(PlayerTournamentViewModel tournamentInfo);

        /// <summary>Leads to the leagues' tournament.</summary>
        void OpenTurney();

        /// <summary>Prices mean something only to whoever has a wallet.</summary>
        void SetPricesVisible(bool visible);

        /// <summary>Offers the way back to a game that goes on without the player, in place of the tournament.</summary>
        void ShowRunningGame(BrindleGameViewModel brindleGame, string opponentName);

        void HideRunningGame();

        /// <summary>Goes back to the table of a friend.</summary>
        void OpenLobby(string roomId);
    }

    interface IHomeFragmentPresenter : IPresenter<IHomeFragmentView>
    {
        void TrackHomeFragmentOpen();

        void LoadData();

        void OnBrindleGameClick(BrindleGameViewModel brindleGame);

        void OnTournamentCardClick();

        void OnRunningGameClick();

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);
    }
}
