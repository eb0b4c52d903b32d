using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MainMenuScene
{
    public static void Register() => SceneRegistry.Register<MainMenuScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var column = Kit.Column(Object);
        column.Add<ColumnLayout>(static layout => layout.Spacing = 40);
        foreach (var game in _games.GetBrindleGames())
            Kit.PrimaryButton(column, game.Id.ToString()).OnClickListener = _ => OnGameClick(game);
    }
}
