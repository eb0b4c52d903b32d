using System.Collections;
using Kestrova.Core.Chronos;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Counts down to a moment, then shows a closing text.</summary>
public class TimerView : View
{
    private const float SecondsBetweenTicks = 1;

    private readonly BeautifulTimeSpan _timeSpanBeautifier = new();
    private Routine? _tickerCoroutine;
    private Action? _onTimerEndsAction;

    public TextLabel Text { get; set; } = null!;

    /// <summary>What is shown when the time is up.</summary>
    public StringId EndString { get; set; }

    /// <summary>The moment in universal time; writing it does not restart the ticking.</summary>
    public DateTime EndDate { get; set; } = DateTime.MinValue;

    public void SetEndDate(DateTime endDate)
    {
        EndDate = endDate;
        InvalidateTicker();
    }

    public void SetEndString(StringId endString)
    {
        EndString = endString;
        InvalidateTicker();
    }

    public void SetOnTimerEndsAction(Action? action) => _onTimerEndsAction = action;

    public void InvalidateTicker()
    {
        StopTicker();
        _tickerCoroutine = StartContinuesAction(Tick());
    }

    public void StopTicker()
    {
        if (_tickerCoroutine is not null)
            StopContinuesAction(_tickerCoroutine);
        _tickerCoroutine = null;
    }

    protected override void OnEnableView() => InvalidateTicker();

    private IEnumerator Tick()
    {
        yield return null;
        while (WallClock.UtcNow <= EndDate)
        {
            _timeSpanBeautifier.SetTimeSpan(EndDate - WallClock.UtcNow);
            if (!_timeSpanBeautifier.IsEmpty)
            {
                Text.Text = _timeSpanBeautifier.ToString(
                    " ", includeSeconds: false, includeHours: false, StringId.aDay.ToText(), StringId.aHour.ToText(), StringId.aMin.ToText(), StringId.aSec.ToText());
            }

            yield return new WaitRealSeconds(SecondsBetweenTicks);
        }

        Text.Text = EndString.ToText();
        _onTimerEndsAction?.Invoke();
    }
}
