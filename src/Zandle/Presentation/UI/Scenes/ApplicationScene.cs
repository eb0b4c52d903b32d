using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The first scene: starts the application, and shows the game's name until the next screen is there.</summary>
[SceneAttributes(Endpoint)]
public sealed class ApplicationScene
    : ZandleScene<IApplicationContract.IApplicationPresenter, ApplicationPresenter>, IApplicationContract.IApplicationView
{
    public const string Endpoint = "Application";

    public static void Register() => SceneRegistry.Register<ApplicationScene>(static scene =>
    {
        Kit.Background(scene.Object);
        var content = scene.AddFadingContent();
        var name = Kit.Text(content, "Zandle", 150, FontFace.Bold, Palette.Primary);
        name.Transform.Center(Kit.ContentWidth, 200, 0, 60);
        var slogan = Kit.Text(content, StringId.GameSlogan, Kit.FontSize.Body, color: Palette.MutedInk);
        slogan.Transform.Center(Kit.ContentWidth, 80, 0, -80);
    });

    public void OpenTutorial() => Navigator.OpenTutorial(asDialog: false);

    public void OpenGame(GameViewModel game) => Navigator.OpenGame(game, InterstitialAdViewModel.None);

    protected override void OnCreateScene()
    {
        KSApplication.Initialize<ZandleApplication>();
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void BindView()
    {
    }

    protected override void OnStartScene()
    {
        base.OnStartScene();
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }
}
