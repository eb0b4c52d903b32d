using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Which game this is, and who made it.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AboutDialogScene : BrindleScene
{
    public const string Endpoint = "AboutDialog";

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _closeArea.OnTouchListener = _ => CloseScene();
        _btnClose.OnClickListener = _ => CloseScene();
        AboutDialogOpenHandlerFunction.Default.Execute();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        CloseScene();
    }
}
