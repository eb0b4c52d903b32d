/*
 * Shows progress while the game starts and then hands over to the main menu or a lobby, as the
 * presenter decides. The presenter is attached in OnCreateScene and starts work on OnViewReady,
 * once the scene has been entered.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Audio;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Shows the game's name, and a bar that fills while the game starts.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LauncherDialogScene
    : BrindleScene<ILauncherDialogContract.ILaucherDialogPresenter, LaucherDialogPresenter>, ILauncherDialogContract.ILauncherDialogView
{
    public const string Endpoint = "LauncherDialog";

    public void SetInitializationProgess(float progress) => _progressBar.SetProgress(progress);

    public void OpenMainMenu(MainMenuPage page)
    {
        // The next scene is opened first and this one closed after it, so the launcher isn't gone
        // before its successor is asked for. OpenLobby keeps the same order.
        Navigator.OpenMainMenu(page, withStartNewGameOption: false);
        CloseScene();
    }

    public void OpenLobby(string inviteRoomId)
    {
        Navigator.OpenLobby(inviteRoomId);
        CloseScene();
    }

    /// <summary>
    /// Does nothing when there is no audio player.
    /// </summary>
    public void PlayBackgroundMusic() => AudioSystem.Instance.GetAudioPlayer()?.Play();

    /// <summary>
    /// Empty because the launcher has no buttons or lists to hook up.
    /// </summary>
    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    /// <summary>
    /// There is nothing to go back to from here, so the back button closes the game.
    /// </summary>
    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    /// <summary>
    /// The presenter keeps its view until the scene is destroyed, not just until it is left as in
    /// the other dialogs.
    /// </summary>
    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }
}
