/*
 * Makes album pages from the template and wraps each in a view holder. On binding, the month's
 * summary goes to the holder, which writes the title, description and cup into its page, so
 * changes to what a page shows belong in the holder.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills an album with cups.</summary>
public sealed class DailyChallengesMonthlyRewardAlbumAdapter(Template<DailyChallengesMonthlyRewardAlbumPage> template)
    : RecyclerViewAdapter<DailyChallengesMonthlyRewardAlbumPageViewHolder, DailyChallengesMonthlySummaryViewModel>
{
    protected override DailyChallengesMonthlyRewardAlbumPageViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    protected override void OnBindViewHolder(DailyChallengesMonthlyRewardAlbumPageViewHolder view, int index, DailyChallengesMonthlySummaryViewModel data) =>
        view.Bind(data);
}
