using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Flow;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>The switches of the sound and of the table. Each takes effect at once.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class SettingsDialogScene : BrindleScene
{
    public const string Endpoint = "SettingsDialog";

    private readonly BrindleSettingsModel _settings = new();
    private readonly CompositeDisposable _disposables = new();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _closeArea.OnTouchListener = _ => CloseScene();
        _btnClose.OnClickListener = _ => CloseScene();
        Bind(_switchSounds, _settings.IsSoundsEnabled(), _settings.ToggleSounds);
        Bind(_switchMusic, _settings.IsMusicEnabled(), _settings.ToggleMusic);
        Bind(_switchMatchingTiles, _settings.IsShowMatchingTilesEnabled(), _settings.ToggleShowMatchingTiles);
        Bind(_switchPins, _settings.IsShowPinsEnabled(), _settings.ToggleShowPins);
        Bind(_switchScoringHints, _settings.IsShowScoringHintsEnabled(), _settings.ToggleShowScoringHints);
        Bind(_switchActionHints, _settings.IsShowActionHintsEnabled(), _settings.ToggleShowActionHints);
        Bind(_switchSpinner, _settings.IsHighlightSpinnerEnabled(), _settings.ToggleHighlightSpinner);
    }

    protected override void OnBackButtonPressed() => CloseScene();

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        _disposables.Dispose();
    }

    private void Bind(SettingsSwitchItemView view, ISource<bool> isEnabled, Action toggle)
    {
        _disposables.Add(isEnabled.Subscribe(view.SetSelected));
        view.OnClickListener = _ => toggle();
    }

    /// <summary>How to open the settings.</summary>
    public sealed class OpenSceneArgs(SettingsDialogViewModel data) : SceneArgs<SettingsDialogViewModel>(data);
}
