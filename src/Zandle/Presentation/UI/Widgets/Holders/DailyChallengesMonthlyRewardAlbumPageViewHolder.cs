/*
 * Writes one month's cup into an album page: the month's name as title, a localized sentence
 * naming month and year, and the prize picture. Bind overwrites all three, so a page can be bound
 * again to another month.
 */
using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Holders;

/// <summary>A page that shows one of the cups.</summary>
public sealed class DailyChallengesMonthlyRewardAlbumPageViewHolder(DailyChallengesMonthlyRewardAlbumPage page) : ViewHolder(page)
{
    private const string MonthPlace = "%month + yeart%"; // as the translations have it

    public DailyChallengesMonthlyRewardAlbumPage Page => page;

    public void Bind(DailyChallengesMonthlySummaryViewModel data)
    {
        var month = data.Id.ToStringMonth();
        var monthWithYear = string.Create(CultureInfo.InvariantCulture, $"{month} {data.Id.Year}");
        page.SetTitle(month);
        // The placeholder must match the translation letter for letter; where it is absent,
        // Replace returns the text unchanged and no month appears in it.
        page.SetDescription(StringId.DailyChallengeMonthCompleted.ToText().Replace(MonthPlace, monthWithYear));
        page.SetRewardImage(data.PrizePath);
    }
}
