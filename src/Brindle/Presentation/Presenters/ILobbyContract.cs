/*
 * Splits a private table's lobby into what the screen can show and what the player can do there.
 * The presenter gets the room id through OnCreateView, fills the view with the lobby, both players
 * and the chat, and answers clicks through the view's Open and Show methods. The settings dialog
 * is a round trip: OpenLobbySettingsDialog hands the details out, and OnLobbySettingsDialogResult
 * brings the choice back.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILobbyContract
{
    interface ILobbyView : IView
    {
        void SetLobby(LobbyViewModel lobby);

        void ShowCreateLobbyError(MessageBoxDialogViewModel messageBoxInfo);

        void SetMainPlayerProfile(BrindlePlayerViewModel brindlePlayer);

        void SetOpponentPlayerProfile(BrindlePlayerViewModel brindlePlayer);

        void SetChatMessages(List<ChatMessageViewModel> chatMessages);

        void ShowChatMessage(ChatMessageViewModel chatMessage);

        /// <summary>
        /// True asks for the card of this device's player, false for the opponent's, in line with
        /// the two card clicks of the presenter.
        /// </summary>
        void OpenPlayerCardDialog(bool me);

        void OpenLobbySettingsDialog(LobbySettingsDialogViewModel lobbySettingsDialogInfo);

        /// <summary>Says that the table's code can now be pasted.</summary>
        void ShowInvitationCopied();

        void OpenGame();

        void Close();
    }

    interface ILobbyPresenter : IPresenter<ILobbyView>
    {
        /// <param name="inviteRoomId">The friend's room, or an empty text for a new one.</param>
        void OnCreateView(string inviteRoomId);

        void TrackLobbyOpen();

        void End();

        void OnLobbySettingsDialogResult(LobbySettingsDialogResult result);

        void OnBtnReconnectClick();

        void OnBtnNewLobbyClick();

        void OnBtnExitLobbyClick();

        void OnBtnGameSettingsClick();

        void OnBtnReturnToGameClick();

        void OnBtnInviteClick();

        void OnBtnStartGameClick();

        void OnMainPlayerCardClick();

        void OnOpponentPlayerCardClick();

        void PostMessage(string message);
    }
}
