namespace Kestrova.Common.Presentation.Presenters;

public interface ILobbyFragmentContract
{
    interface ILobbyFragmentView : IView
    {
        /// <summary>Makes a room.</summary>
        void OpenLobby();

        /// <summary>Enters a friend's room.</summary>
        void OpenLobby(string inviteRoomId);

        void GoBack();

        void OpenHelp(string info);
    }

    interface ILobbyFragmentPresenter : IPresenter<ILobbyFragmentView>
    {
        void TrackLobbyFragmentOpen();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnBtnCreateLobbyClick();

        /// <param name="invitation">What the player typed or pasted: a room's id, or the whole invitation.</param>
        void OnBtnJoinLobbyClick(string invitation);
    }
}
