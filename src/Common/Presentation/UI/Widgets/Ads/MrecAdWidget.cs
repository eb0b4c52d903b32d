/*
 * Shows an ad at the widget's own place on the screen and swaps the content out and in as the ad
 * reports back. Initialize has to come first, for without it ShowMrec and CloseMrec reach no ad.
 */
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core.Flow;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Ads;

/// <summary>A screen's place for a medium rectangle; its own content shows while there is no ad.</summary>
public sealed class MrecAdWidget : Component, IMrecAdViewer
{
    private readonly CompositeDisposable _disposables = new();
    private MrecAd? _mrecAd;

    public SceneObject? Content { get; set; }

    public IMrecAdViewer? Viewer { get; set; }

    public void Initialize() => _mrecAd = new();

    public void ShowMrec(string placement)
    {
        // Lets go of what the previous call's Show returned before a new one is kept.
        _disposables.Clear();
        // The ad is placed in screen coordinates, so the widget's world position goes through the
        // interface's camera, or the main one if there is none.
        var camera = UICamera.Instance?.RenderCamera ?? ViewCamera.Main;
        if (_mrecAd is not null)
            _disposables.Add(_mrecAd.Show(placement, camera.WorldToScreenPoint(Transform.WorldPosition), this));
    }

    public void CloseMrec() => _mrecAd?.Hide();

    public void OnMrecShown(string placement)
    {
        Viewer?.OnMrecShown(placement);
        Content?.SetActive(false);
    }

    public void OnMrecClosed(string placement)
    {
        Viewer?.OnMrecClosed(placement);
        Content?.SetActive(true);
    }

    protected override void OnDestroyed() => _disposables.Dispose();
}
