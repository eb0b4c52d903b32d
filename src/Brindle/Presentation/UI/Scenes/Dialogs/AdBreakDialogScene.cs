using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>An ad between two rounds.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AdBreakDialogScene
{
    public const string Endpoint = "AdBreakDialog";

    public static void Register() => throw new NotImplementedException();

    public sealed class OpenSceneArgs(string? data) : SceneArgs<string>(data);
}
