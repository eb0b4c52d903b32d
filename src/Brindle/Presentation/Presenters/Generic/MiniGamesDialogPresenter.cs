/*
 * Adds a close button to the mini-games presenter it derives from, which does the loading, showing
 * and paying out; the parameterless constructor supplies a MiniGamesModel.
 */
using Kestrova.Common.Domain.Interactors;
using static Kestrova.Common.Presentation.Presenters.IMiniGamesDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <inheritdoc cref="IMiniGamesDialogContract"/>
public sealed class MiniGamesDialogPresenter(IMiniGamesModel miniGamesModel) : MiniGamesPresenter<IMiniGamesDialogView>(miniGamesModel), IMiniGamesDialogPresenter
{
    public MiniGamesDialogPresenter() : this(new MiniGamesModel())
    {
    }

    public void OnBtnCloseClick() => View?.Close();
}
