/*
 * Connects the private-table page to its presenter: clicks and submitted codes go out as presenter
 * calls, and the presenter answers through the view methods, which navigate or change the code
 * field and its error line. BindView relies on the widgets that Build has made. The presenter is
 * attached when the scene is created and detached when it exits.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's way to private tables.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LobbyFragmentScene
    : BrindleFragmentScene<ILobbyFragmentContract.ILobbyFragmentPresenter, LobbyFragmentPresenter>, ILobbyFragmentContract.ILobbyFragmentView
{
    public const string Endpoint = "LobbyFragment";

    public void OpenLobby(string inviteRoomId) => Navigator.OpenLobby(inviteRoomId);

    void ILobbyFragmentContract.ILobbyFragmentView.GoBack() => Navigator.GoBackOrDefault();

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    public void ShowWrongCode() => _wrongCode.SetActive(true);

    public void ShowCode(string code) => _inputCode.Text = code;

    protected override void BindView()
    {
        _btnCreateLobby.OnClickListener = _ => Presenter.OnBtnCreateLobbyClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnJoinLobby.OnClickListener = _ => Presenter.OnBtnJoinLobbyClick(_inputCode.Text);
        _inputCode.Submitted += () => Presenter.OnBtnJoinLobbyClick(_inputCode.Text);
        _inputCode.Edited += OnEditCode;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached before the first call to the presenter that follows.
        Presenter.AttachView(this);
        Presenter.TrackLobbyFragmentOpen();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>What was pasted comes character by character, and is whole by the next frame.</summary>
    private void OnEditCode()
    {
        _wrongCode.SetActive(false);
        // Seventeen is the first length that can't be a code. A paste of 300 characters passes it
        // once, so one call is posted, and the posted call reads the text anew instead of the 17
        // characters seen here.
        if (_inputCode.Text.Length == LongestCode + 1)
            Post(() => Presenter.OnPasteInvitation(_inputCode.Text));
    }
}
