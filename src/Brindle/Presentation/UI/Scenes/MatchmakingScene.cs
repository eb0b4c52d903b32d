using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

[SceneAttributes(Endpoint)]
public sealed partial class MatchmakingScene : BrindleScene
{
    public const string Endpoint = "Matchmaking";

    /// <summary>Which game.::</summary>
    public sealed class OpenSceneArgs(BrindleGameViewModel? data) : SceneArgs<BrindleGameViewModel>(data);
}
