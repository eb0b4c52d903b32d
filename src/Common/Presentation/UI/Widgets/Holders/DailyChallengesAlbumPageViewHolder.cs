/*
 * Passes the adapter's two binding steps on to the page: the month first, then its results, which
 * Refresh loads for the month set before.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesAlbumPageContract;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A page that shows one of the months.</summary>
public sealed class DailyChallengesAlbumPageViewHolder<TPresenter, TGameData> : ViewHolder
    where TPresenter : class, IDailyChallengesAlbumPagePresenter<TGameData>, new()
{
    public DailyChallengesAlbumPageViewHolder(
        Dictionary<DateTime, TPresenter> presentersCache,
        IDailyChallengesAlbumPageListener<TGameData> listener,
        DailyChallengesAlbumPage<TPresenter, TGameData> page)
        : base(page)
    {
        // The page gets the dictionary itself and not a copy, so all pages made by one adapter
        // share their presenters, and a month can find its own on another page.
        Page = page;
        (page.PresentersCache, page.Listener) = (presentersCache, listener);
    }

    public DailyChallengesAlbumPage<TPresenter, TGameData> Page { get; }

    public void BindSummary(DateTime month) => Page.SetMonth(month);

    public void BindResults() => Page.Refresh();
}
