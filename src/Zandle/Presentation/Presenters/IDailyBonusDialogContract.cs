using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The daily bonus, to be collected once or doubled for an ad.</summary>
public interface IDailyBonusDialogContract
{
    interface IDailyBonusDialogView : IView
    {
        void SetDailyBonuses(List<DailyBonusViewModel> dailyBonuses);

        /// <summary>Marks the day that is due; those before it are collected.</summary>
        void SetActiveDailyBonus(int day);

        void SetVisibleClaimDoubleRewardButton(bool visible);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void OpenAdDialog(AdDialogViewModel adDialog);

        void Close();
    }

    interface IDailyBonusDialogPresenter : IPresenter<IDailyBonusDialogView>
    {
        void OnCreateView();

        void OnButtonClaimRewardClick();

        void OnButtonClaimDoubleRewardClick();

        void OnAdDialogResult(AdDialogResult result);
    }
}
