using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets the parts of a page arrive one after the other. A press anywhere puts them all in their places.</summary>
public sealed class Arrival : Component
{
    private const float RiseSeconds = 0.25f;
    private const float RiseHeight = 24;

    private readonly List<(float Delay, float Seconds, Action<float> Show)> _parts = [];
    private float _time;

    /// <summary>Seconds that everything which rises waits for what comes before it.</summary>
    public float RiseDelay { get; set; }

    /// <param name="show">Is given the way that is left, from 1 to 0.</param>
    public Arrival Add(float delay, float seconds, Action<float> show)
    {
        _parts.Add((delay, seconds, show));
        return this;
    }

    /// <summary>Has a thing rise to its place while it appears.</summary>
    public Arrival Rise(SceneObject item, float delay)
    {
        var place = item.Transform.AnchoredPosition;
        var group = item.Get<CanvasGroup>() ?? item.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        return Add(RiseDelay + delay, RiseSeconds, left =>
        {
            item.Transform.AnchoredPosition = place with { Y = place.Y - RiseHeight * left };
            group.Alpha = 1 - left;
        });
    }

    protected override void OnStarted() => Show();

    protected override void OnUpdate()
    {
        _time = Input.IsPointerDown ? float.MaxValue : _time + Clock.UnscaledDeltaTime;
        Show();
        Enabled = _parts.Exists(part => _time < part.Delay + part.Seconds);
    }

    private void Show()
    {
        foreach (var (delay, seconds, show) in _parts)
            show(MathF.Pow(1 - Math.Clamp((_time - delay) / seconds, 0, 1), 3));
    }
}
