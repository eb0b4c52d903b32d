/*
 * Shows how a game ended and leads on from there. The presenter receives the result through
 * Initialize, and the view offers three ways out: the main menu, the lobby, or the detailed
 * results.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface IGameResultContract
{
    interface IGameResultView : IView
    {
        void SetGameResult(GameResultViewModel gameResult);

        void PlayOnWinSfx();

        /// <summary>
        /// The flag says whether the menu should also offer a new game.
        /// </summary>
        void OpenMainMenu(MainMenuPage mainMenu, bool withStartNewGameOption);

        void OpenGameResults(GameResultViewModel gameResult);

        void OpenLobby();

        void SetMainPlayerProfile(BrindlePlayerViewModel brindlePlayer);
    }

    interface IGameResultPresenter : IPresenter<IGameResultView>
    {
        void Initialize(GameResultViewModel gameResult);

        void OnViewReady();

        void OnBtnContinueClick();

        void OnGameResultCardClick();
    }
}
