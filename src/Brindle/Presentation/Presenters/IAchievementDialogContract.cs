/*
 * Splits the dialog for a single achievement between a view that shows it and a presenter that is
 * handed it through Initialize.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

public interface IAchievementDialogContract
{
    interface IAchievementDialogView
    {
        void SetAchievement(AchievementViewModel achievement);

        void Close();
    }

    interface IAchievementDialogPresenter : IPresenter<IAchievementDialogView>
    {
        void TrackAchievementDialogOpen();

        void Initialize(AchievementViewModel data);

        void OnBtnBackClick();
    }
}
