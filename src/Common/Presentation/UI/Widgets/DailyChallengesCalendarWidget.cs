/*
 * Lines the days up under their weekday names by switching on as many blank cells as the month's
 * first day needs. That number depends on the week's first day, from the language, and on the
 * weekday of the adapter's first item; a change of either leads to Rebuild.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets;

/// <summary>Lays the days of a month out in weeks, which begin with the day that is usual in the player's language.</summary>
public sealed class DailyChallengesCalendarWidget : View
{
    private const int DaysInWeek = 7;

    private DayOfWeek _weekStartDay;
    private DayOfWeek _adapterFirstDay;

    /// <summary>Sunday first.</summary>
    public IReadOnlyList<SceneObject> DaysAbbreviation { get; set; } = [];

    /// <summary>Blank cells in front of the first day.</summary>
    public IReadOnlyList<SceneObject> EmptyDays { get; set; } = [];

    public Transform DaysContainer { get; set; } = null!;

    public Template<DailyChallengesDayItemView> DayTemplate { get; set; } = null!;

    public void Initialize(DailyChallengesDaysAdapter adapter)
    {
        adapter.OnDataChangeListener = OnDataChanged;
        SetWeekStartDay(LocalizationSystem.Instance.ActiveLocalization.StartDayOfWeek);
    }

    public void SetWeekStartDay(DayOfWeek dayOfWeek)
    {
        _weekStartDay = dayOfWeek;
        // Moves the names one by one in week order, starting with the given day: for Monday (1)
        // the indices are 1, 2, 3, 4, 5, 6, 0.
        for (var i = 0; i < DaysInWeek; i++)
            DaysAbbreviation[((int)dayOfWeek + i) % DaysInWeek].MoveToFront();
        Rebuild();
    }

    private void OnDataChanged(IReadOnlyList<DailyChallengesDayViewModel> data)
    {
        // An empty list keeps the former blanks, and a month that starts on the same weekday needs
        // no new ones.
        if (data.Count == 0 || data[0].Id.DayOfWeek == _adapterFirstDay)
            return;

        _adapterFirstDay = data[0].Id.DayOfWeek;
        Rebuild();
    }

    private void Rebuild()
    {
        // Adding a week keeps the remainder from being negative: with weeks from Monday (1), a
        // Sunday (0) gives (0 - 1 + 7) % 7 = 6 blanks, a Wednesday (3) gives 2.
        var blanks = (_adapterFirstDay - _weekStartDay + DaysInWeek) % DaysInWeek;
        for (var i = 0; i < EmptyDays.Count; i++)
            EmptyDays[i].SetActive(i < blanks);
    }
}
