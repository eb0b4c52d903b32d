using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

[SceneAttributes(Endpoint)]
public sealed partial class LobbyFragmentScene : BrindleFragmentScene
{
    public const string Endpoint = "LobbyFragment";
}
