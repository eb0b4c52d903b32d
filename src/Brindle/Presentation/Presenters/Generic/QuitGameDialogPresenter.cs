/*
 * Passes the player's choice to leave or stay back through the view and tracks which it was.
 * Nothing is stored except the view, so AttachView has to come before Initialize and OnViewReady:
 * without a view, the game info and the request for the Mrec are simply dropped.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IQuitGameDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Asks whether the player really wants to leave the table.</summary>
public sealed class QuitGameDialogPresenter : IQuitGameDialogPresenter
{
    private const string MrecPlacement = "Mrec_QuitGameDilaog";

    private readonly IQuitGameDialogResultLeaveHandlerFunction _quitGameDialogResultLeaveHandlerFunction = QuitGameDialogResultLeaveHandlerFunction.Default;
    private readonly IQuitGameDialogResultPlayHandlerFunction _quitGameDialogResultPlayHandlerFunction = QuitGameDialogResultPlayHandlerFunction.Default;
    private readonly IQuitGameDialogOpenHandlerFunction _quitGameDialogOpenHandlerFunction = QuitGameDialogOpenHandlerFunction.Default;
    private IQuitGameDialogView? _view;

    public void AttachView(IQuitGameDialogView view) => _view = view;

    public void DetachView()
    {
        // Has to happen while the view is still known; once the field is null, the Mrec could no
        // longer be hidden from here.
        _view?.HideMrec();
        _view = null;
    }

    public void TrackQuitGameDialogOpen() => _quitGameDialogOpenHandlerFunction.Execute();

    public void Initialize(QuitGameInfoViewModel quitGameInfo) => _view?.SetQuitGameInfo(quitGameInfo);

    public void OnViewReady() => _view?.ShowMrec(MrecPlacement);

    public void OnBtnLeaveClick()
    {
        // True means leave and false means stay, as whoever opened the dialog receives it.
        _view?.CloseWithResult(true);
        _quitGameDialogResultLeaveHandlerFunction.Execute();
    }

    public void OnBtnStayClick()
    {
        _view?.CloseWithResult(false);
        _quitGameDialogResultPlayHandlerFunction.Execute();
    }
}
