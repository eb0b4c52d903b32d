using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>How the game went.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameResultScene
{
    public const string Endpoint = "GameResult";

    public static void Register() => throw new NotImplementedException();

    /// <summary>Which game.</summary>
    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
