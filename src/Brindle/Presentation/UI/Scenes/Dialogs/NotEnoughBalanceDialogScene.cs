using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

[SceneAttributes(Endpoint)]
public sealed partial class NotEnoughBalanceDialogScene : BrindleScene
{
    public const string Endpoint = "NotEnoughBalanceDialog";

    public static void Register() => SceneRegistry.Register<NotEnoughBalanceDialogScene>(static scene => Kit.Shade(scene.Object));

    public sealed class OpenSceneArgs(ShopDialogViewModel? data) : SceneArgs<ShopDialogViewModel>(data);
}
