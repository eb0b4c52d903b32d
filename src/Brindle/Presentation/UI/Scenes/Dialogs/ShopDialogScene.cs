using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

[SceneAttributes(Endpoint)]
public sealed partial class ShopDialogScene : BrindleScene
{
    public const string Endpoint = "ShopDialog";

    public static void Register() => SceneRegistry.Register<ShopDialogScene>(static scene => Kit.Shade(scene.Object));

    public sealed class OpenSceneArgs(ShopDialogViewModel? data) : SceneArgs<ShopDialogViewModel>(data);
}
