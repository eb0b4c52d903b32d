using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

[SceneAttributes(Endpoint)]
public sealed partial class LobbyScene : BrindleScene
{
    public const string Endpoint = "Lobby";

    /// <summary>Whose room. Empty for a new one.::</summary>
    public sealed class OpenSceneArgs(string? data) : SceneArgs<string>(data);
}
