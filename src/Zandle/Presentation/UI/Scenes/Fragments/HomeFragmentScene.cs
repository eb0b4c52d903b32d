using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>The main menu's first page.</summary>
[SceneAttributes(Endpoint)]
public sealed class HomeFragmentScene : ZandleFragmentScene
{
    public const string Endpoint = "HomeFragment";

    public static void Register() => SceneRegistry.Register<HomeFragmentScene>(static scene => Kit.Background(scene.Object));
}
