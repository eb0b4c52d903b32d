using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class HomeFragmentScene
{
    private const float NameSize = 150;
    private const float HeadingHeight = 300;
    private const float Spacing = 36;

    private static readonly Template<StartGameButton> s_gameButton = new(StartGameButton.Build);

    private ListView _gamesRecycler = null!;

    public static void Register() => SceneRegistry.Register<HomeFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = MainMenuScene.PageArea(AddFadingContent());
        var stage = new SceneObject("Stage", page);
        var listHeight = (3 * (StartGameButton.Height + Spacing)) + Spacing;
        stage.Transform.Center(Screen.ReferenceWidth, HeadingHeight + listHeight);

        var heading = new SceneObject("Heading", stage);
        heading.Transform.Top(HeadingHeight);
        Kit.Text(heading, StringId.GameTitle, NameSize, FontFace.Bold, Palette.Primary).Transform.Top(180);
        Kit.Text(heading, StringId.GameSlogan, color: Palette.MutedInk).Transform.Top(60, 180);

        _gamesRecycler = Kit.List(stage, StartGameButton.Height, Spacing, Kit.ContentWidth, Spacing);
        _gamesRecycler.Transform.Fill(top: HeadingHeight);
    }
}
