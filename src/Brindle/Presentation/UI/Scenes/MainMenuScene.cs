using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core;
using Kestrova.Core.Logs;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player chooses what to play.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MainMenuScene : BrindleScene
{
    public const string Endpoint = "MainMenu";

    private readonly BrindleGamesModel _games = new();
    private readonly BotMatch _match = new();
    private bool _isLeaving;

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Navigator.ClearHistory();
    }

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    /// <summary>The first tap counts: while its table is being laid, there is no other game to begin.</summary>
    private async void Play(BrindleGameId game)
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        try
        {
            await _match.Start(game);
            _isLeaving = await Navigator.OpenGame() is not null;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            _isLeaving = false;
        }
    }

    /// <summary>Which page to show, and whether to offer the last game once more.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        public OpenSceneArgs(MainMenuPage page, bool withStartNewGameOption)
        {
            Set("page", page);
            Set("start-new-game", withStartNewGameOption);
        }
    }
}
