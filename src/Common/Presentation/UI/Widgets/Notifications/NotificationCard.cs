using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Notifications;

/// <summary>A small card that glides in at the window's upper edge, and leaves by itself or with a tap.</summary>
public sealed partial class NotificationCard : Component
{
    private const float SecondsToMove = 0.3f;
    private const float SecondsToRead = 7;

    private readonly TaskCompletionSource<bool?> _answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private float _shown;
    private float _age;
    private bool _isLeaving;

    /// <summary>What the player tapped, once the card leaves; none when it went by itself.</summary>
    public Task<bool?> Answer => _answer.Task;

    public void Leave(bool? answer = null)
    {
        _isLeaving = true;
        _answer.TrySetResult(answer);
    }

    protected override void OnUpdate()
    {
        _age += Clock.UnscaledDeltaTime;
        if (_age > SecondsToRead)
            Leave();

        var step = Clock.UnscaledDeltaTime / SecondsToMove;
        var shown = Math.Clamp(_shown + (_isLeaving ? -step : step), 0, 1);
        if (shown != _shown)
            Place(_shown = shown);
        if (_isLeaving && _shown == 0)
            Object.Destroy();
    }

    protected override void OnDestroyed() => _answer.TrySetResult(null);
}
