using System.Collections;
using System.Globalization;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Counts down to an instant in words, once a second of real time, for as long as its host is there.</summary>
public sealed class TournamentTimer(Component handler)
{
    private Routine? _countdown;

    public Action<string>? OnTick { get; set; }

    public Action? OnTimerComplete { get; set; }

    /// <param name="end">In universal time.</param>
    public void Start(DateTime end)
    {
        Stop();
        _countdown = handler.StartRoutine(Countdown(end));
    }

    public void Stop()
    {
        _countdown?.Stop();
        _countdown = null;
    }

    /// <summary>The two largest units that still count: days and hours, hours and minutes, or minutes and seconds.</summary>
    public static string Format(TimeSpan left) => left switch
    {
        { Days: > 0 } => $"{Unit(left.Days, StringId.aDay)} {Unit(left.Hours, StringId.aHour)}",
        { Hours: > 0 } => $" {Unit(left.Hours, StringId.aHour)} {Unit(left.Minutes, StringId.aMin)}",
        _ => $" {Unit(left.Minutes, StringId.aMin)} {Unit(left.Seconds, StringId.aSec)}",
    };

    private static string Unit(int value, StringId unit) => value.ToString("00", CultureInfo.InvariantCulture) + unit.ToText();

    private IEnumerator Countdown(DateTime end)
    {
        while (end - WallClock.UtcNow is { Ticks: >= 0 } left)
        {
            OnTick?.Invoke(Format(left));
            yield return new WaitRealSeconds(1);
        }

        OnTimerComplete?.Invoke();
    }
}
