/*
 * Shows a year's number and passes its months to an adapter that works with the month template.
 * Initialize creates the adapter and has to run before SetSummary, which uses it without a check.
 */
using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A year of daily challenges: the cups of its months.</summary>
public sealed partial class DailyChallengesAnnualSummaryView : View
{
    private DailyChallengesMonthlySummariesAdapter _monthsAdapter = null!;
    private TextLabel _year = null!;
    private Transform _months = null!;

    public bool IsInitialized { get; private set; }

    /// <summary>Hears of taps on a month; to be set before the months are shown.</summary>
    public Action<DailyChallengesMonthlySummaryViewModel>? OnClickListener { get; set; }

    public void Initialize(Template<DailyChallengesMonthlySummaryView> monthViewRef)
    {
        // A second call keeps the first adapter and its template, and only logs a warning.
        if (IsInitialized)
        {
            Log.Warning("Already initialized!");
            return;
        }

        _monthsAdapter = new(monthViewRef, _months, DailyChallengesMonthlySummaryViewBinder.Default);
        IsInitialized = true;
    }

    public void SetSummary(DailyChallengesAnnualSummaryViewModel data)
    {
        _year.Text = data.Year.ToString(CultureInfo.InvariantCulture);
        // Handed on with each summary, so a listener set afterwards takes effect only at the next
        // SetSummary.
        _monthsAdapter.OnClickListener = OnClickListener;
        _monthsAdapter.SetData(data.Months);
    }
}
