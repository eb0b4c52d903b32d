/*
 * Switches between the rankings and leaves the decisions to the presenter. A tab click goes to the
 * presenter, which can open a ranking through NavigateTo; once a tab has opened, its endpoint is
 * turned back into a page and reported to the presenter. The selected tab changes only through
 * SetActiveLeaderboardPage, not through the click itself.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's rankings: tabs above, and below them one ranking at a time, each a scene of its own.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class LeaderboardFragmentScene
    : TabbedFragmentScene<ILeaderboardFragmentContract.ILeaderboardFragmentPresenter, LeaderboardFragmentPresenter>,
        ILeaderboardFragmentContract.ILeaderboardFragmentView
{
    public const string Endpoint = "LeaderboardFragment";

    /// <summary>
    /// The page is handed over twice: as the endpoint, which chooses the scene and its layout, and
    /// as an argument, from which the opened scene knows what to load.
    /// </summary>
    public void NavigateTo(LeaderboardPage leaderboardPage) =>
        OpenTab(LeaderboardPageNavigationMapper.ToEndpoint(leaderboardPage), new LeaderboardPageFragmentScene.OpenSceneArgs(leaderboardPage));

    public void SetActiveLeaderboardPage(LeaderboardPage leaderboardPage)
    {
        // Each tab is compared on its own, so one call both selects the new tab and clears the old
        // one. The all-time tab stands for the General page.
        _dailyTab.SetSelected(leaderboardPage == LeaderboardPage.Daily);
        _monthlyTab.SetSelected(leaderboardPage == LeaderboardPage.Monthly);
        _allTimeTab.SetSelected(leaderboardPage == LeaderboardPage.General);
    }

    void ILeaderboardFragmentContract.ILeaderboardFragmentView.GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        BtnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        BtnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _dailyTab.OnClickListener = _ => Presenter.OnDailyLeaderboardClick();
        _monthlyTab.OnClickListener = _ => Presenter.OnMonthlyLeaderboardClick();
        _allTimeTab.OnClickListener = _ => Presenter.OnGeneralLeaderboardClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view has to be attached before the start page is opened, since opening a page goes
        // through the view's NavigateTo.
        Presenter.AttachView(this);
        Presenter.OpenStartLeaderboardPage();
        Presenter.TrackLeaderboardFragmentOpen();
    }

    /// <summary>
    /// The inverse of the mapping in NavigateTo; both directions have to agree, or the wrong tab
    /// would be reported as open.
    /// </summary>
    protected override void OnTabOpened(string endpoint) => Presenter.OnOpenLeaderboardPage(LeaderboardPageNavigationMapper.ToLeaderboardPage(endpoint));

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
