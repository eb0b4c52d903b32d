/*
 * Lists the rounds of a finished game: the presenter is given the whole game result, and the view
 * takes only the round results.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Presenters;

public interface IGameResultsDialogContract
{
    interface IGameResultsDialogView : IView
    {
        void SetRoundResults(List<RoundResultViewModel> roundResults);

        void Close();
    }

    interface IIGameResultsDialogPresenter : IPresenter<IGameResultsDialogView>
    {
        void Initialize(GameResultViewModel gameResult);

        void OnBtnCloseClick();
    }
}
