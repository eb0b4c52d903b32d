using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

[SceneAttributes(Endpoint)]
public sealed partial class LobbySettingsDialogScene : BrindleScene
{
    public const string Endpoint = "LobbySettingsDialog";

    /// <summary>What is chosen so far.</summary>
    public sealed class OpenSceneArgs(LobbySettingsDialogViewModel? data) : SceneArgs<LobbySettingsDialogViewModel>(data);
}
