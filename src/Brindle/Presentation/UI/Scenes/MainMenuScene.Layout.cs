using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MainMenuScene
{
    private const float NameSize = 150;

    public static void Register() => SceneRegistry.Register<MainMenuScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var column = Kit.Column(AddFadingContent());
        column.Add<ColumnLayout>(static layout => (layout.Spacing, layout.StretchAcross) = (36, false));
        var heading = new SceneObject("Heading", column);
        heading.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, 300));
        Kit.Text(heading, StringId.GameTitle, NameSize, FontFace.Bold, Palette.Primary).Transform.Top(180);
        Kit.Text(heading, StringId.GameSlogan, color: Palette.MutedInk).Transform.Top(60, 180);
        foreach (var game in _games.GetBrindleGames())
            BuildGame(column, game.Id);
    }

    private void BuildGame(SceneObject column, BrindleGameId game)
    {
        var (name, description, variant) = game switch
        {
            BrindleGameId.Draw => (StringId.DrawGameName, StringId.DrawGameDescription, GameVariant.Draw),
            BrindleGameId.Block => (StringId.BlockGameName, StringId.BlockGameDescription, GameVariant.Block),
            _ => (StringId.AllFivesGameName, StringId.AllFivesGameDescription, GameVariant.AllFives),
        };
        var button = StartGameButton.Build(column);
        button.SetTexts(name, description);
        button.SetButtonVariant(variant);
        button.SetGamePriceVisible(false);
        button.OnClickListener = _ => Play(game);
    }
}
