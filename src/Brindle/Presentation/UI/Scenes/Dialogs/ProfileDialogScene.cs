using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Who another player is: league, statistics and achievements.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ProfileDialogScene : BrindleScene
{
    public const string Endpoint = "ProfileDialog";

    /// <summary>Whose profile to open; without an id it is the player's own.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        private const string ProfileIdKey = "profile-id";

        public OpenSceneArgs(string playerId) => Set(ProfileIdKey, playerId);

        public static string ReadPlayerId(Bundle args) => args.Get(ProfileIdKey, "");
    }
}
