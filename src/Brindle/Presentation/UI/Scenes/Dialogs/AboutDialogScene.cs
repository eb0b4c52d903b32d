using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Which game this is, and who made it. Those who know tap the tile a few times to reach the switches for testing.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AboutDialogScene : BrindleScene
{
    public const string Endpoint = "AboutDialog";

    private const int ClicksToInternalSettings = 7;

    private int _clickCount;

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _closeArea.OnTouchListener = _ => CloseScene();
        _btnClose.OnClickListener = _ => CloseScene();
        _icon.Clicked += OnIconClick;
        AboutDialogOpenHandlerFunction.Default.Execute();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        CloseScene();
    }

    private void OnIconClick()
    {
        if (++_clickCount % ClicksToInternalSettings == 0)
            Navigator.OpenInternalSettingsDialog();
    }
}
