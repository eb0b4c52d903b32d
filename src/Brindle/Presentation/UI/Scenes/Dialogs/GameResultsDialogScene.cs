using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>All rounds of a game.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameResultsDialogScene
{
    public const string Endpoint = "GameResultsDialog";

    public static void Register() => throw new NotImplementedException();

    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
