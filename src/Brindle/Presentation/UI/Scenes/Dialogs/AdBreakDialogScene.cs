/*
 * Runs an interstitial ad from a scene that builds no layout. The placement travels from the
 * arguments to the presenter in OnCreateScene, and OnEnteredScene reports that the view is ready.
 * ShowInterstitialAd starts the ad and a timer, and the presenter hears back from the timer.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Shows an ad between two rounds, and is nothing to look at by itself.</summary>
[SceneAttributes(Endpoint)]
public sealed class AdBreakDialogScene
    : BrindleScene<IAdBreakDialogContract.IAdBreakDialogPresenter, AdBreakDialogPresenter>, IAdBreakDialogContract.IAdBreakDialogView
{
    public const string Endpoint = "AdBreakDialog";

    /// <summary>Then the ad covers the screen, or never will.</summary>
    private const float SecondsToClose = 0.4f;

    public static void Register() => SceneRegistry.Register<AdBreakDialogScene>(static _ => { });

    public void ShowInterstitialAd(string placement)
    {
        // The viewer's callback does nothing, so the presenter is told true after 0.4 seconds,
        // whatever the ad reports.
        new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(static _ => { }, []));
        PostDelay(() => Presenter.OnViewInterstitialAd(true), SecondsToClose);
    }

    public void Close() => CloseScene();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Missing arguments become an empty placement, so the presenter is not handed null.
        Presenter.Initialize(SceneArgs<string>.Read(Args) ?? string.Empty);
    }

    /// <summary>
    /// There are no controls here to bind.
    /// </summary>
    protected override void BindView()
    {
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Where the ad is shown.</summary>
    public sealed class OpenSceneArgs(string? placement) : SceneArgs<string>(placement);
}
