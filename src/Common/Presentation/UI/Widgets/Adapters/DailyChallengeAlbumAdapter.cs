using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesAlbumPageContract;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills an album with months. Each month keeps its presenter, however often its page goes to another one.</summary>
public sealed class DailyChallengeAlbumAdapter<TPresenter, TGameData>(
    Template<DailyChallengesAlbumPage<TPresenter, TGameData>> template, IDailyChallengesAlbumPageListener<TGameData> listener)
    : RecyclerViewAdapter<DailyChallengesAlbumPageViewHolder<TPresenter, TGameData>, DateTime>
    where TPresenter : class, IDailyChallengesAlbumPagePresenter<TGameData>, new()
{
    private readonly Dictionary<DateTime, TPresenter> _presentersCache = [];

    protected override DailyChallengesAlbumPageViewHolder<TPresenter, TGameData> OnCreateViewHolder(Transform parent) =>
        new(_presentersCache, listener, CreateView(template, parent));

    protected override void OnBindViewHolder(DailyChallengesAlbumPageViewHolder<TPresenter, TGameData> view, int index, DateTime data) =>
        view.BindSummary(data);

    /// <summary>The month is in sight now: its results are loaded.</summary>
    protected override void OnBindViewHolder(DailyChallengesAlbumPageViewHolder<TPresenter, TGameData> view, int index, DateTime data, object? args) =>
        view.BindResults();
}
