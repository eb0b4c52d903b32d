using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Tells the player one message after the other, and what each brings.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InboxDialogScene : BrindleScene
{
    public const string Endpoint = "InboxDialog";

    /// <summary>Whether an empty inbox shows samples.</summary>
    public sealed class SceneArgs : Bundle
    {
        private const string Key = "";

        public SceneArgs(bool withEmptyMessage) => Set(Key, withEmptyMessage);

        public bool WithEmptyMessage => Get(Key, false);
    }
}
