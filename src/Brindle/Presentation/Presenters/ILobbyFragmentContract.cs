namespace Kestrova.Common.Presentation.Presenters;

public interface ILobbyFragmentContract
{
    interface ILobbyFragmentView : IView
    {
        /// <param name="inviteRoomId">A friend's table, or an empty text for a new one.</param>
        void OpenLobby(string inviteRoomId);

        void GoBack();

        void OpenHelp(string info);

        /// <summary>Says that no table can have the typed code.</summary>
        void ShowWrongCode();

        void ShowCode(string code);
    }

    interface ILobbyFragmentPresenter : IPresenter<ILobbyFragmentView>
    {
        void TrackLobbyFragmentOpen();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnBtnCreateLobbyClick();

        void OnBtnJoinLobbyClick(string typedCode);

        /// <summary>Finds the code in an invitation that was pasted.</summary>
        void OnPasteInvitation(string invitation);
    }
}
