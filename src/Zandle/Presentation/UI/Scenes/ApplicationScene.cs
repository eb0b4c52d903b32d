/*
 * Boots the application and then hands over to the next screen. OnCreateScene initialises
 * ZandleApplication and attaches the presenter, and OnStartScene tells the presenter that the view
 * is ready. The presenter can leave through OpenLauncher or OpenAppTrackingFlow. The scene has no
 * controls to bind, and it keeps its presenter until it is destroyed.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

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
        Wordmark.Build(scene.Object);
    });

    public void OpenLauncher(LauncherViewModel data) => Navigator.OpenLauncher(data);

    public void OpenAppTrackingFlow() => Navigator.OpenAppTrackingFlow();

    protected override void OnCreateScene()
    {
        // Must come first: the base call takes ZandleNavigator.Instance and the presenter is used
        // right after it, so both run with the application already initialised.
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
