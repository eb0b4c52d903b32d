/*
 * Pairs the offer to revive a lost game with its presenter. The offer ends by a button, by the
 * countdown or by an ad.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the revive dialog and its presenter ask of each other.</summary>
public interface IReviveGameDialogContract
{
    interface IReviveGameDialogView : IView
    {
        /// <summary>Starts the countdown.</summary>
        void SetTimer(int duration);

        void OpenAdDialog(AdDialogViewModel adDialog);

        /// <summary>
        /// The flag carries the outcome to whoever opened the dialog.
        /// </summary>
        void Close(bool success);
    }

    interface IReviveGameDialogPresenter : IPresenter<IReviveGameDialogView>
    {
        void OnCreateView(ReviveGameDialogViewModel reviveGameDialog);

        void OnBtnPositiveClick();

        void OnBtnNegativeClick();

        void OnBtnCancelClick();

        void OnTimerExpire();

        /// <summary>
        /// Brings the ad's outcome, since OpenAdDialog returns nothing.
        /// </summary>
        void OnAdDialogResult(AdDialogResult adDialogResult);
    }
}
