/*
 * Shows one text and closes on the button, the shade or the back button. It has no presenter, so
 * it sets its own listeners and fills the label that Build has made.
 */
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Explains a screen, or the game.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InfoDialogScene : BrindleScene
{
    public const string Endpoint = "InfoDialog";

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _closeArea.OnTouchListener = _ => CloseScene();
        _btnClose.OnClickListener = _ => CloseScene();
        _message.Text = OpenSceneArgs.Read(Args);
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        CloseScene();
    }

    /// <summary>What to say.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        private const string DataKey = "data";

        public OpenSceneArgs(string data) => Set(DataKey, data);

        /// <summary>
        /// Constructor and reader share DataKey. Without a stored text the fallback is an empty
        /// string, and the dialog opens with a blank message.
        /// </summary>
        public static string Read(Bundle args) => args.Get(DataKey, string.Empty);
    }
}
