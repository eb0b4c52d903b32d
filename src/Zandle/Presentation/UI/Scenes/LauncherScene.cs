/*
 * Lets the presenter run the start screen: it fills the bar, chooses the music, shows holiday
 * decorations and finally opens the main menu or the tutorial. Both ways out go through
 * AfterLastProgress, which waits as long as one change of the bar takes. The history is cleared on
 * leaving, while the decorations and the presenter are let go when the scene is destroyed.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Audio;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>Shows a bar that fills while the game starts.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LauncherScene : ZandleScene<ILauncherContract.ILauncherPresenter, LauncherPresenter>, ILauncherContract.ILauncherView
{
    public const string Endpoint = "Launcher";

    public void SetInitializationProgress(float progress) => _progressBar.SetProgress(progress);

    /// <summary>
    /// Without an audio player this does nothing, and the same holds for PlayBackgroundMusic.
    /// </summary>
    public void SetMusicPlaylist(string playlistName) => AudioSystem.Instance.GetAudioPlayer()?.SetPlaylist(playlistName);

    public void PlayBackgroundMusic() => AudioSystem.Instance.GetAudioPlayer()?.Play();

    public void ShowHolidayEventContent(HolidayEventIdViewModel eventId) => _holidayEventsContentView.ShowContent(eventId);

    /// <summary>
    /// The wait is the bar's ProgressChangeDuration, which Build sets to 0.1; a longer animation
    /// there delays the next screen by as much.
    /// </summary>
    public void OpenMainMenu(MainMenuViewModel mainMenu) => AfterLastProgress(() => Navigator.OpenMainMenu(mainMenu));

    public void OpenTutorial() => AfterLastProgress(() => Navigator.OpenTutorial(asDialog: false));

    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Missing arguments count as tracking not accepted: only data that says true gives true.
        Presenter.OnCreateView(OpenSceneArgs.Read(Args) is { AppTrackingAccepted: true });
    }

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Navigator.ClearHistory(); // going back must not start the game a second time
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        _holidayEventsContentView.HideActiveContent();
        Presenter.DetachView();
    }

    /// <summary>Lets the bar arrive at its end.</summary>
    private void AfterLastProgress(Action open) => PostDelay(open, _progressBar.ProgressChangeDuration);

    /// <summary>How the launcher was reached.</summary>
    public sealed class OpenSceneArgs(LauncherViewModel data) : SceneArgs<LauncherViewModel>(data);
}
