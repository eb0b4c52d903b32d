/*
 * Shows one player's profile, statistics and achievements after LoadData has named the player. A
 * click on an achievement goes to the presenter, which can have the view open its details.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The profile of any player.</summary>
public interface IProfileDialogContract
{
    interface IProfileDialogView : IView
    {
        void SetPlayerAchievements(List<AchievementViewModel> achievements);

        /// <summary>
        /// Covers the achievements alone, so their list can change state while the profile and
        /// statistics already show.
        /// </summary>
        void SetPlayerAchievementsState(ContentState contentState);

        void SetGameStatistics(List<GameStatisticsViewModel> gameStatistics);

        void SetPlayerProfile(PlayerProfileViewModel playerProfile);

        void OpenAchievementInfo(AchievementViewModel achievement);

        void Close();
    }

    interface IProfileDialogPresenter : IPresenter<IProfileDialogView>
    {
        void TrackProfileDialogOpen();

        /// <param name="playerId">Empty for the player of this device.</param>
        void LoadData(string playerId);

        void OnBtnCloseClick();

        void OnAchievementClick(AchievementViewModel achievement);
    }
}
