using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core.Flow;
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
        _disposables.Clear();
        if (_mrecAd is null)
            return;
        var (x, y) = (Object.Transform.WorldPosition.X, Object.Transform.WorldPosition.Y);
        var scale = Screen.PixelWidth / Screen.Size.X;
        _disposables.Add(_mrecAd.Show(placement, new((x + Screen.Size.X / 2) * scale, (y + Screen.Size.Y / 2) * scale), this));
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
