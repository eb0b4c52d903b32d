using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The table at which a game is played. It shows what it is told, and passes every touch on.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameScene
{
    public const string Endpoint = "Game";

    public static void Register() => throw new NotImplementedException();
}
