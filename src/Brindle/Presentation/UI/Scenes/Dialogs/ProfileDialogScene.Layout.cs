using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class ProfileDialogScene
{
    public static void Register() => SceneRegistry.Register<ProfileDialogScene>(static _ => { });
}
