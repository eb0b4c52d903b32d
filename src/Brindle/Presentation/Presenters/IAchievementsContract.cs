/*
 * Splits the list of achievements between a view that shows it and a presenter that loads it and
 * hears the clicks. The view can open either one achievement's details or a plain help text.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

public interface IAchievementsContract
{
    interface IAchievementsView
    {
        void SetAchievements(List<AchievementViewModel> achievements);

        /// <summary>
        /// Separate from the list, so the state of the content can change without new achievements
        /// being passed.
        /// </summary>
        void SetContentState(ContentState contentState);

        void OpenAchievementInfo(AchievementViewModel achievement);

        void OpenInfo(string info);

        void GoBack();
    }

    interface IAchievementsPresenter : IPresenter<IAchievementsView>
    {
        void TrackAchievementsFragmentOpen();

        /// <summary>Shows what the device knows, then what the cloud says.</summary>
        void LoadData();

        void OnAhievementClick(AchievementViewModel achievement);

        void OnBtnBackClick();

        void OnBtnInfoClick();
    }
}
