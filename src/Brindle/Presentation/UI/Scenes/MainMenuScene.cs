using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player chooses what to play.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MainMenuScene : BrindleScene
{
    public const string Endpoint = "MainMenu";

    private readonly IBrindleGamesRepository _games = new BrindleGamesRepository();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Navigator.ClearHistory();
    }

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    private void OnGameClick(BrindleGame game)
    {
        Navigator.OpenGame();
    }

    public sealed class OpenSceneArgs : Bundle
    {
        public OpenSceneArgs(MainMenuPage page, bool withStartNewGameOption)
        {
            Set("page", page);
            Set("start-new-game", withStartNewGameOption);
        }
    }
}
