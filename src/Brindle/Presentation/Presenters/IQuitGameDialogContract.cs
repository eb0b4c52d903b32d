/*
 * Asks whether to leave a running game. Initialize supplies the details to show, and the Leave and
 * Stay buttons end in one CloseWithResult call that carries the answer.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

public interface IQuitGameDialogContract
{
    interface IQuitGameDialogView : IView
    {
        void SetQuitGameInfo(QuitGameInfoViewModel quitGameInfo);

        /// <summary>
        /// True means that the player leaves the game, false that he stays.
        /// </summary>
        void CloseWithResult(bool leaveCurrentGame);

        void ShowMrec(string placement);

        void HideMrec();
    }

    interface IQuitGameDialogPresenter : IPresenter<IQuitGameDialogView>
    {
        void TrackQuitGameDialogOpen();

        void Initialize(QuitGameInfoViewModel quitGameInfo);

        void OnViewReady();

        void OnBtnLeaveClick();

        void OnBtnStayClick();
    }
}
