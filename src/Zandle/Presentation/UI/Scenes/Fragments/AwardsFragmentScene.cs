/*
 * Shows the player's awards on two pages and leaves the decisions to the presenter. A tap on a tab
 * goes to the presenter, which can scroll the pager through the Open methods; the pager then
 * reports its active page, and that report marks the tab. Two adapters turn the view models into
 * views, and they have to exist before data is set.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>The player's shelf: the cups of the months on one page, the prizes of events on the other. A screen, or a dialog over a profile.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AwardsFragmentScene
    : ZandleScene<IAwardsFragmentContract.IAwardsFragmentPresenter, AwardsFragmentPresenter>, IAwardsFragmentContract.IAwardsFragmentView
{
    public const string Endpoint = "AwardsFragment";

    /// <summary>
    /// Page indexes in the pager, which have to match the order in which Build creates the pages.
    /// </summary>
    private const int DailyAwardsPage = 0;
    private const int EventsAwardsPage = 1;

    private DailyChallengesAnnualSummariesAdapter _annualSummariesAdapter = null!;
    private EventsAwardsBlocksAdapter _eventsAwardsBlocksAdapter = null!;

    /// <summary>The screen is there at once, while it still appears. A dialog covers what lies below only when it has.</summary>
    public override TransitionOperation SceneIn(string fromScene)
    {
        var arrival = base.SceneIn(fromScene);
        // Either way the base transition is used. A dialog returns it to be waited for, while a
        // screen starts it and does not hold up the caller.
        return Node.IsDialog ? arrival : arrival.RunUnawaited();
    }

    public void SetSummary(List<DailyChallengesAnnualSummaryViewModel> summary) => _annualSummariesAdapter.SetData(summary);

    public void SetEventsAwards(List<EventAwardsBlockViewModel>? blocks)
    {
        // True for null as well as for an empty list, so the empty shelf appears in both cases.
        _noEventsAwards.SetActive(blocks is not { Count: > 0 });
        // Null becomes an empty list, so that blocks set earlier do not stay beside the empty
        // shelf.
        _eventsAwardsBlocksAdapter.SetData(blocks ?? []);
    }

    public void OpenDailyAwards() => _viewPager.SmoothScrollTo(DailyAwardsPage);

    public void OpenEventsAwards() => _viewPager.SmoothScrollTo(EventsAwardsPage);

    /// <summary>
    /// Goes to the page without the smooth scrolling of the Open methods. A value other than Daily
    /// leads to the events page.
    /// </summary>
    public void SetActivePage(AwardsPage page) => _viewPager.ScrollTo(page == AwardsPage.Daily ? DailyAwardsPage : EventsAwardsPage);

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnDaily.OnClickListener = _ => Presenter.OnBtnDailyAwardsClick();
        _btnEvents.OnClickListener = _ => Presenter.OnBtnEventsAwardsClick();
        // The tabs follow the pager and not the click, so they stay right however the page was
        // changed.
        _viewPager.OnActivePageChangedListener = page => ShowActiveTab(page.ActivePageIndex);
        _annualSummariesAdapter = new(_annualSummaryViewRef, _annualSummaries, _monthlySummaryViewRef);
        _eventsAwardsBlocksAdapter = new(_eventAwardsBlockViewRef, _eventsAwardsBlocks, _eventAwardViewRef);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Missing arguments, or arguments of another type, are replaced by the defaults. The
        // presenter also learns whether it runs as a dialog.
        Presenter.OnCreateView((Args as AwardsOpenSceneArgs ?? AwardsOpenSceneArgs.Default).StartPage, Node.IsDialog);
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// Compares both tabs with the same index, so at most one is selected; an index other than 0 or
    /// 1 would clear both.
    /// </summary>
    private void ShowActiveTab(int page)
    {
        _btnDaily.IsSelected = page == DailyAwardsPage;
        _btnEvents.IsSelected = page == EventsAwardsPage;
    }
}
