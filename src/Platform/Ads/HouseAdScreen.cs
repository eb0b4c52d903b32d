using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>
/// One ad on the screen. After a moment it can be closed with one tap; a gift counts down to the reward for those who stay.
/// Game time may stand still meanwhile, so everything here moves with real time.
/// </summary>
public sealed partial class HouseAdScreen : Component
{
    private const float RewardedSeconds = 6;
    private const float InterstitialSeconds = 3;
    private const float FadeSeconds = 0.2f;

    /// <summary>How long an ad for a reward cannot be closed, lest it is closed by the tap that asked for it.</summary>
    private const float FirstSeconds = 1;

    private bool _isRewarded;
    private Action<bool> _closed = null!;
    private IDisposable? _keys;
    private float _time;
    private float _leaving;

    /// <summary>Whether the ad has been watched to its end.</summary>
    public bool IsFinished => _time >= Duration;

    public bool CanClose => _time >= ClosableAfter && _leaving == 0;

    /// <summary>The button that closes the ad.</summary>
    public Button CloseButton { get; private set; } = null!;

    private float ClosableAfter => _isRewarded ? FirstSeconds : Duration;

    private float Duration => _isRewarded ? RewardedSeconds : InterstitialSeconds;

    /// <summary>Leaves the ad, if that is allowed already.</summary>
    public void Close()
    {
        if (CanClose)
            _leaving = float.Epsilon;
    }

    protected override void OnEnabled() => _keys = Input.CaptureKeys(key =>
    {
        if (key == Key.Escape)
            Close();
    });

    protected override void OnDisabled() => _keys?.Dispose();

    protected override void OnUpdate()
    {
        var passed = Clock.UnscaledDeltaTime;
        if (_leaving > 0)
        {
            Leave(passed);
            return;
        }

        _time += passed;
        Draw(_time);
    }

    private void Leave(float passed)
    {
        _leaving += passed;
        _group.Alpha = 1 - Math.Min(_leaving / FadeSeconds, 1);
        if (_leaving < FadeSeconds)
            return;
        var (closed, finished) = (_closed, IsFinished);
        Object.Destroy();
        closed(finished);
    }
}
