using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class InboxDialogScene
{
    public static void Register() => SceneRegistry.Register<InboxDialogScene>(static _ => { });
}
