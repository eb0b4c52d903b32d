using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IMatchmakingContract
{
    interface IMatchmakingView : IView
    {
        void SetGameDetails(BrindleGameViewModel brindleGame);

        void SetMainPlayerProfile(BrindlePlayerViewModel playerProfile);

        void SetOpponentPlayerProfile(BrindlePlayerViewModel playerProfile);

        void SetOpponentPlayerLoaderVisible(bool visible);

        void SetGameAdvice(string title, string advice);

        /// <summary>Lets the player see whom he meets, then shows the table.</summary>
        void StartGame(BrindleGameViewModel brindleGame);

        void GoHome();

        void OpenPlayerPreviceDialog(bool me);

        /// <summary>Tells that nobody can be reached, and offers to search anew.</summary>
        void OpenServerLostDialog(MessageBoxDialogViewModel messageBox);
    }

    interface IMatchmakingPresenter : IPresenter<IMatchmakingView>
    {
        void SearchGame();

        /// <summary>Waits for nobody any longer and plays a bot.</summary>
        void CancelSearch();

        void OnBtnHomeClick();

        void Initialize(BrindleGameViewModel brindleGame);

        void End();

        void OnViewFocusChanged(bool focus);

        void OnMainPlayerClick();

        void OnOpponentPlayerClick();

        void OnBtnNextAdviceClick();

        void OnBtnPrevAdviceClick();

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);
    }
}
