/*
 * Keeps the drawing of a month apart from the adapter that lists months and calls this on every
 * bind.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Puts a month into its view.</summary>
public interface IDailyChallengesMonthlySummaryViewBinder
{
    void Bind(DailyChallengesMonthlySummaryView view, DailyChallengesMonthlySummaryViewModel data);
}
