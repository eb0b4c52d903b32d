/*
 * Stands between the ad presenter and the video ads. The presenter asks for a rewarded or an
 * interstitial ad, the scene shows it, and the viewer handed to Show reports back to the
 * presenter. Close then stores the result, which ZandleScene.OnDialogResult reads in the scene
 * that opened the dialog.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core.Flow;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Waits for an ad, shows it, and tells the scene that asked for it how it went.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AdDialogScene : ZandleScene<IAdDialogContract.IAdDialogPresenter, AdDialogPresenter>, IAdDialogContract.IAdDialogView
{
    public const string Endpoint = "AdDialog";

    /// <summary>
    /// Holds what Show returned for the current ad. Both Open methods clear it before they add to
    /// it, so it never holds more than one.
    /// </summary>
    private readonly CompositeDisposable _adDisposables = new();

    /// <summary>
    /// Reads as Fail until Close has stored a result, so a dialog that ends without one counts as a
    /// failed ad.
    /// </summary>
    public AdDialogResult Result => GetSceneResult(AdDialogResult.Fail);

    public void Close(AdDialogResult result)
    {
        SetSceneResult(result);
        CloseScene();
    }

    public void OpenRewardedAd(string placement)
    {
        _adDisposables.Clear();
        _adDisposables.Add(new RewardedVideoAd(placement).Show(new RewardedAdViewer(Presenter.OnWatchRewardedAd)));
    }

    public void OpenInterstitialAd(string placement)
    {
        _adDisposables.Clear();
        _adDisposables.Add(new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(Presenter.OnWatchInterAd, [])));
    }

    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without arguments the presenter still gets a model, with the request code of Fail and an
        // empty list, so it needs no check for null.
        Presenter.OnCreateView(OpenSceneArgs.Read(Args) ?? new AdDialogViewModel(AdDialogResult.Fail.RequestCode, []));
    }

    protected override void OnStartScene()
    {
        base.OnStartScene();
        Presenter.OnViewCreated();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Which ads will do.</summary>
    public sealed class OpenSceneArgs(AdDialogViewModel data) : SceneArgs<AdDialogViewModel>(data);
}
