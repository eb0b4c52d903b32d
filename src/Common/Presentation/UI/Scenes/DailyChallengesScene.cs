/*
 * Shows an album of months and starts the game for the day picked on the active page. Clicks go to
 * the presenter, which answers through the view methods, such as OpenNextMonth or
 * RequestStartGame. A start request passes on to the active page, whose data comes back through
 * OnStartGame to the subclass's StartGame. The order of setup matters: widgets are wired first,
 * then the presenter is attached, and the months are asked for a frame later.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesAlbumPageContract;
using static Kestrova.Common.Presentation.Presenters.IDailyChallengesContract;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>A calendar to leaf through, and a button that plays the picked day of the month in sight.</summary>
/// <remarks>What a month hands over to start a day differs from game to game.</remarks>
public abstract class DailyChallengesScene<TScenePresenter, TPagePresenter, TGameData>
    : AppSceneController<IDailyChallengesPresenter, TScenePresenter>, IDailyChallengesView, IDailyChallengesAlbumPageListener<TGameData>
    where TScenePresenter : IDailyChallengesPresenter, new()
    where TPagePresenter : class, IDailyChallengesAlbumPagePresenter<TGameData>, new()
{
    private DailyChallengeAlbumAdapter<TPagePresenter, TGameData> _dailyChallengeAlbumAdapter = null!;
    /// <summary>
    /// The pending rebind of the active page, kept so that a second one isn't started beside it.
    /// </summary>
    private Routine? _refresh;
    /// <summary>
    /// Set by the first OpenMonth, so that the entrance animation plays once per scene.
    /// </summary>
    private bool _hasEntered;

    protected AbstractButton BtnPreviousMonth { get; set; } = null!;

    protected AbstractButton BtnNextMonth { get; set; } = null!;

    protected AbstractButton BtnPlay { get; set; } = null!;

    protected AbstractButton BtnInfo { get; set; } = null!;

    protected AlbumView DailyChallengesAlbum { get; set; } = null!;

    protected AbstractAnimation ContentEnterAnimation { get; set; } = null!;

    protected Template<DailyChallengesAlbumPage<TPagePresenter, TGameData>> PageTemplate { get; set; } = null!;

    /// <summary>
    /// Null while the album has no active holder, so callers must allow for a missing page.
    /// </summary>
    private DailyChallengesAlbumPage<TPagePresenter, TGameData>? ActivePage =>
        (DailyChallengesAlbum.FindActivePageViewHolder() as DailyChallengesAlbumPageViewHolder<TPagePresenter, TGameData>)?.Page;

    /// <summary>The cloud may know older months than the device. The one in sight stays there.</summary>
    public void SetDailyChallenges(List<DateTime> months)
    {
        var known = _dailyChallengeAlbumAdapter.GetData();
        // If the album starts at March and the new list at January, March is found at index 2, and
        // the album is told of two items in front before the data changes. Index 0 or -1 needs no
        // shift.
        if (known.Count > 0 && months.IndexOf(known[0]) is > 0 and var older)
            DailyChallengesAlbum.ExpectItemsInFront(older);
        _dailyChallengeAlbumAdapter.SetData(months);
    }

    public void RequestStartGame() => ActivePage?.RequestStartGame();

    public void OpenNextMonth() => Turn(1);

    public void OpenPreviousMonth() => Turn(-1);

    public void OpenMonth(int index)
    {
        DailyChallengesAlbum.ScrollTo(index);
        if (_hasEntered)
            return;

        _hasEntered = true;
        ContentEnterAnimation.Play();
    }

    public async Task<bool> OpenInfoDialog(IllustrationsDialogViewModel info)
    {
        // The scene may be destroyed during this wait, hence the check of IsDestroyed before the
        // request.
        await Manager.WaitForDialogs();
        var dialog = OpenSceneParams.CreateDialogParams(IllustrationsDialogScene.Endpoint)
            .SetParent(this).SetSceneArgs(new IllustrationsDialogScene.OpenSceneArgs(info)).SetMessage(true).Create();
        return !IsDestroyed && await Manager.RequestScene(dialog) is not null;
    }

    public abstract Task<bool> OpenDailyChallengesMonthlyRewardDialog(List<DailyChallengesMonthlySummaryViewModel> rewards);

    public void OnStartGame(TGameData startGameData) => StartGame(startGameData);

    public void OnSelectedDayChanged()
    {
        if (ActivePage is { } page)
            ShowSelectedDay(page.SelectedDay);
    }

    protected abstract void StartGame(TGameData gameData);

    /// <summary>Tells the player what the play button is about to start; nothing in a month that is still to come.</summary>
    protected abstract void ShowSelectedDay(DateTime? day);

    /// <summary>
    /// Runs within the base's OnCreateScene, so the buttons, the album and the page template must
    /// be set by then.
    /// </summary>
    protected override void BindView()
    {
        _dailyChallengeAlbumAdapter = new(PageTemplate, this);
        BtnPreviousMonth.OnClickListener = _ => Presenter.OnBtnPreviousMonthClick();
        BtnNextMonth.OnClickListener = _ => Presenter.OnBtnNextMonthClick();
        BtnPlay.OnClickListener = _ => Presenter.OnBtnPlayClick();
        BtnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        DailyChallengesAlbum.OnActivePageChangedListener = OnActivePageChanged;
        DailyChallengesAlbum.SetAdapter(_dailyChallengeAlbumAdapter);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The base call has created the presenter and wired the widgets; only now may the
        // presenter call back into the view.
        Presenter.AttachView(this);
        Presenter.OnCreateView((Args as DailyChallengesOpenSceneArgs ?? DailyChallengesOpenSceneArgs.Default).RequestedMonth);
        StartRoutine(ShowMonths());
        StartRoutine(WatchDay(Presenter.OnDayChanged));
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Building the scene, its months, and loading the month in sight are each enough work for one frame.</summary>
    private IEnumerator ShowMonths()
    {
        yield return null;
        Presenter.OnViewReady();
    }

    private IEnumerator RefreshActivePage()
    {
        // Page changes within the same frame share one rebind. The holder is looked up after the
        // wait, so the page that is active by then gets loaded.
        yield return null;
        if (DailyChallengesAlbum.FindActivePageViewHolder() is { } holder)
            _dailyChallengeAlbumAdapter.BindViewHolder(holder, holder.AdapterPosition, true);
    }

    private void Turn(int pages)
    {
        // With 12 months and page 11 in sight, a turn by 1 gives 12, which is clamped to 11. An
        // empty album gives 0 rather than -1, as Clamp throws when its upper bound is below the
        // lower.
        var last = Math.Max(_dailyChallengeAlbumAdapter.GetItemsCount() - 1, 0);
        DailyChallengesAlbum.SmoothScrollTo(Math.Clamp(DailyChallengesAlbum.ActivePageIndex + pages, 0, last));
    }

    private void OnActivePageChanged(AlbumPageChangedEventArgs change)
    {
        if (_refresh is null or { IsDone: true })
            _refresh = StartRoutine(RefreshActivePage());
        // The arrows vanish at the ends: with three months, page 0 hides the previous button and
        // page 2 the next one.
        BtnPreviousMonth.SetVisible(change.ActivePageIndex > 0);
        BtnNextMonth.SetVisible(change.ActivePageIndex < _dailyChallengeAlbumAdapter.GetItemsCount() - 1);
        OnSelectedDayChanged();
    }
}
