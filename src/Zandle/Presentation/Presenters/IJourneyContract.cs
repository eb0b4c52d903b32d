using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the journey's map and its presenter ask of each other.</summary>
public interface IJourneyContract
{
    interface IJourneyView : IView
    {
        /// <param name="level">Where the player stands, to be played next; 0 while nobody is on the way.</param>
        void SetActiveLevelNumber(int level);

        /// <param name="progress">0 to 1.</param>
        void SetLevelProgress(int levelNumber, float progress);

        /// <param name="duration">The end, in universal time.</param>
        void SetTimerDuration(DateTime duration);

        void ScrollOnLevel(int levelNumber);

        /// <summary>There is nothing more to play.</summary>
        /// <param name="successful">Whether the summit was reached.</param>
        void SetEventCompleted(bool successful);

        void OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations);

        void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);

        void OpenMainMenu(MainMenuViewModel mainMenu);
    }

    interface IJourneyPresenter : IPresenter<IJourneyView>
    {
        void OnCreateView();

        void OnPlayButtonClick();

        void OnCloseButtonClick();

        void OnInfoButtonClick();

        void OnTimerComplete();
    }
}
