/*
 * Lets the player pick a game mode and a winning score for a lobby. The presenter starts from the
 * details given to Initialize and offers both lists as selectable items; the view's Close then
 * carries the result out of the dialog.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILobbySettingsDialogContract
{
    interface ILobbySettingsDialogView : IView
    {
        void SetGameModes(List<SelectableBrindleGameViewModel> gameModes);

        void SetWinScores(List<SelectableLobbyWinScoreViewModel> winScores);

        void Close(LobbySettingsDialogResult result);
    }

    interface ILobbySettingsDialogPresenter : IPresenter<ILobbySettingsDialogView>
    {
        void Initialize(LobbySettingsDialogViewModel lobbySettingsDialogInfo);

        void OnGameModeClick(SelectableBrindleGameViewModel gameMode);

        void OnWinScoreClick(SelectableLobbyWinScoreViewModel winScore);

        void OnBtnCloseClick();
    }
}
