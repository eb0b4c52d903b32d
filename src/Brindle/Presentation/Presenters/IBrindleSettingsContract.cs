/*
 * Adds the tile game's options to the shared settings. Each table option has a setter on the view,
 * which takes the state to show, and a click handler on the presenter, which takes nothing. The
 * new state therefore has to be worked out on the presenter's side.
 */
namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The tile game's settings: the shared ones, what the table shows, and whom to play.</summary>
public interface IBrindleSettingsContract : ISettingsContract
{
    interface IBrindleSettingsDialogView : ISettingsView
    {
        void SetMatchingTilesEnabled(bool enabled);

        void SetScoringHintsEnabled(bool enabled);

        void SetActionHintsEnabled(bool enabled);

        void SetPinsEnabled(bool enabled);

        void SetHighlightSpinnerEnabled(bool enabled);

        void SetBoneyardCounterEnabled(bool enabled);

        void SetRoundNumberEnabled(bool enabled);

        void SetGameNameEnabled(bool enabled);

        /// <summary>
        /// Takes a text where the table options take a bool, as the mode is not a plain on or off.
        /// </summary>
        void SetGameMode(string gameMode);

        void OpenRules(string rules);
    }

    interface IBrindleSettingsDialogPresenter : ISettingsPresenter<IBrindleSettingsDialogView>
    {
        void OnBtnShowMatchingTilesClick();

        void OnBtnShowScoringHintsClick();

        void OnBtnShowActionHintsClick();

        void OnBtnShowPinsClick();

        void OnBtnHighlightSpinnerClick();

        void OnBtnShowBoneyardCountClick();

        void OnBtnShowRoundNumberClick();

        void OnBtnShowGameNameClick();

        void OnBtnGameModeClick();

        void OnBtnRulesClick();
    }
}
