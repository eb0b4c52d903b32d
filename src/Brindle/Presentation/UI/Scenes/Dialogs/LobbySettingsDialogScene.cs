/*
 * Lets the player choose a game mode and a winning score and returns the choice as the scene's
 * result. Clicks go to the presenter, which gets the settings so far through Initialize and sends
 * the lists back through SetGameModes and SetWinScores. It ends the dialog with Close, and the
 * opener can then read Result.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>What is played at a private table, and to how many points. Closing it keeps the choice.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LobbySettingsDialogScene
    : BrindleScene<ILobbySettingsDialogContract.ILobbySettingsDialogPresenter, LobbySettingsDialogPresenter>,
        ILobbySettingsDialogContract.ILobbySettingsDialogView
{
    public const string Endpoint = "LobbySettingsDialog";

    private LobbyGameModesAdapter _lobbyGameModesAdapter = null!;
    private LobbyWinScoresAdapter _lobbyWinScoresAdapter = null!;

    /// <summary>
    /// Falls back to the type's default value as long as no result has been set.
    /// </summary>
    public LobbySettingsDialogResult Result => GetSceneResult(default(LobbySettingsDialogResult));

    public void SetGameModes(List<SelectableBrindleGameViewModel> gameModes) => _lobbyGameModesAdapter.SetData(gameModes);

    public void SetWinScores(List<SelectableLobbyWinScoreViewModel> winScores) => _lobbyWinScoresAdapter.SetData(winScores);

    public void Close(LobbySettingsDialogResult result)
    {
        // The result is stored before the scene closes, so that it is there for whoever waits for
        // the closing.
        SetSceneResult(result);
        CloseScene();
    }

    protected override void BindView()
    {
        // The adapter listens for clicks from the start, and its rows come only with SetGameModes.
        _lobbyGameModesAdapter = new(s_gameMode, _gameModes.Transform) { OnClickListener = Presenter.OnGameModeClick };
        _lobbyWinScoresAdapter = new(s_winScore, _winScores.Transform) { OnClickListener = Presenter.OnWinScoreClick };
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        // Done, close, shade and back button all report the same click, so none of them discards
        // the choice.
        _btnDone.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _closeArea.OnTouchListener = _ => Presenter.OnBtnCloseClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // The view is attached first, so the presenter can already reach it while it initialises.
        // Without settings in the arguments Initialize is left out.
        if (SceneArgs<LobbySettingsDialogViewModel>.Read(Args) is { } settings)
            Presenter.Initialize(settings);
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnBtnCloseClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>What is chosen so far.</summary>
    public sealed class OpenSceneArgs(LobbySettingsDialogViewModel? data) : SceneArgs<LobbySettingsDialogViewModel>(data);
}
