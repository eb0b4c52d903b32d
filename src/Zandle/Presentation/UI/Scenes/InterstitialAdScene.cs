/*
 * Shows an interstitial ad if one is available, then opens the destination named in the arguments.
 * The ad's callback and a short timer both lead to GoToFinalDestination, where the first to arrive
 * wins and the other is ignored. Code that opened this scene can await Destination to get the
 * screen that followed.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core;
using Kestrova.Core.Environment;
using Kestrova.Core.Flow;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>Stands between two screens while an ad is shown. An ad that is slow to appear does not hold the next screen up.</summary>
[SceneAttributes(Endpoint)]
public sealed class InterstitialAdScene : ZandleScene
{
    public const string Endpoint = "InterstitialAd";

    /// <summary>
    /// In seconds of game time, counted from the request for the ad.
    /// </summary>
    private const float LongestWait = 0.5f;

    private readonly CompositeDisposable _adDisposables = new();
    /// <summary>
    /// Continuations run asynchronously so that code awaiting Destination does not run inside
    /// SetResult or in the middle of OnDestroyScene.
    /// </summary>
    private readonly TaskCompletionSource<SceneController?> _destination = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private IAdsModel _adsModel = null!;
    /// <summary>
    /// Set once and never cleared; it lets a single caller open the next screen.
    /// </summary>
    private bool _goingToFinalDestination;

    /// <summary>The next screen once it has arrived, or none when it never comes.</summary>
    public Task<SceneController?> Destination => _destination.Task;

    private OpenSceneArgs? SceneArgs => Args as OpenSceneArgs;

    public static void Register() => SceneRegistry.Register<InterstitialAdScene>(static scene =>
        new SceneObject("Background", scene.Object).Add<Panel>(static panel => panel.Gradient = Palette.Background));

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        _adsModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
        // Missing arguments, missing ad data or no ad for this user all skip the ad and go
        // straight on.
        if (SceneArgs?.Data is { } data && _adsModel.IsAdAvailableForUser(AdType.Interstitial, data.AdPlacement))
            OpenInterstitialAd(data);
        else
            GoToFinalDestination();
    }

    protected override void OnSceneFocus(bool focus) => Clock.Hold(this, !focus);

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // Releases the hold that OnSceneFocus may have left if the scene exits without the focus.
        Clock.Hold(this, held: false);
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        // If the next screen is already being opened, GoToFinalDestination delivers the result
        // itself; otherwise null frees whoever awaits Destination.
        if (!_goingToFinalDestination)
            _destination.TrySetResult(null);
    }

    private void OpenInterstitialAd(InterstitialAdViewModel data)
    {
        StartRoutine(WaitForAd());
        _adDisposables.Clear();
        _adDisposables.Add(new InterstitialVideoAd(data.AdPlacement).Show(new InterstitialAdViewer(OnWatchInterAd, data.CustomAdEvents)));
    }

    private IEnumerator WaitForAd()
    {
        // Game time stands still while an ad is on the screen.
        yield return new WaitSeconds(LongestWait);
        GoToFinalDestination();
    }

    /// <summary>
    /// A failed ad leads on just as a watched one does.
    /// </summary>
    private void OnWatchInterAd(bool success) => GoToFinalDestination();

    private async void GoToFinalDestination()
    {
        if (_goingToFinalDestination || SceneArgs is not { } args)
            return;
        // Must be set before the await: the timer can fire while the scene is still opening, and
        // would otherwise open it a second time.
        _goingToFinalDestination = true;
        _destination.SetResult(await Navigator.OpenScene(args.FinalDestination, args.DestinationArgs));
    }

    /// <summary>The ad, and the screen to open after it.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        private const string DataKey = "data";
        private const string FinalDestinationKey = "final-destination";
        private const string DestinationArgsKey = "destination-args";

        public OpenSceneArgs(InterstitialAdViewModel data, string finalDestination, Bundle? destinationArgs)
        {
            Set(DataKey, data);
            Set(FinalDestinationKey, finalDestination);
            Set(DestinationArgsKey, destinationArgs);
        }

        /// <summary>
        /// Null when no ad was given, which OnEnteredScene treats as a reason to go straight on.
        /// </summary>
        public InterstitialAdViewModel? Data => Get<InterstitialAdViewModel?>(DataKey, null);

        public string FinalDestination => Get(FinalDestinationKey, string.Empty);

        public Bundle? DestinationArgs => Get<Bundle?>(DestinationArgsKey, null);
    }
}
