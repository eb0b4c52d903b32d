using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Asks whether to leave the game.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class QuitGameDialogScene
{
    public const string Endpoint = "QuitGameDialog";

    public static void Register() => throw new NotImplementedException();

    public sealed class OpenSceneArgs(QuitGameInfoViewModel? data) : SceneArgs<QuitGameInfoViewModel>(data);
}
