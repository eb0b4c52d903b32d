using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>What a round brought both players.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class RoundResultDialogScene
{
    public const string Endpoint = "RoundResultDialog";

    public static void Register() => throw new NotImplementedException();

    public sealed class OpenSceneArgs(RoundResultViewModel? data) : SceneArgs<RoundResultViewModel>(data);
}
