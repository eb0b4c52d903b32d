using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>Counts the seconds of play on behalf of the game screen, in scaled time.</summary>
public sealed class GameTimer(Component handler)
{
    private bool _active;
    private double _gameTime;
    private Routine? _counting;

    /// <summary>Raised with the total on every counted frame.</summary>
    public event EventHandler<double>? Tick;

    public void SetStartGameTime(double seconds) => _gameTime = seconds;

    public void SetActive(bool active)
    {
        _active = active;
        Stop();
        if (active)
            _counting = handler.StartRoutine(Count());
    }

    public void Stop()
    {
        Component.StopRoutine(_counting);
        _counting = null;
    }

    private IEnumerator Count()
    {
        while (_active)
        {
            _gameTime += Clock.DeltaTime;
            Tick?.Invoke(this, _gameTime);
            yield return null;
        }
    }
}
