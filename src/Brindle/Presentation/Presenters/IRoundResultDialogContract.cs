/*
 * Shows the result of a round until the player continues or the time runs out. The result enters
 * through Initialize and reaches the view through SetRoundResult.
 */
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Presenters;

public interface IRoundResultDialogContract
{
    interface IRoundResultDialogView : IView
    {
        void ShowMrecAd(string placement);

        void CloseMrecAd();

        /// <summary>Also starts the time after which the result closes by itself.</summary>
        void SetRoundResult(RoundResultViewModel roundResult);

        void Close();
    }

    interface IRoundResultDialogPresenter : IPresenter<IRoundResultDialogView>
    {
        void Initialize(RoundResultViewModel? roundResult);

        void OnViewReady();

        void OnBtnContinueClick();

        /// <summary>
        /// Belongs to the time that SetRoundResult starts in the view.
        /// </summary>
        void OnTimerExpire();
    }
}
