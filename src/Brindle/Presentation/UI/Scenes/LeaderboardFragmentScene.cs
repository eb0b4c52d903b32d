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
    : BrindleFragmentScene<ILeaderboardFragmentContract.ILeaderboardFragmentPresenter, LeaderboardFragmentPresenter>,
        ILeaderboardFragmentContract.ILeaderboardFragmentView
{
    public const string Endpoint = "LeaderboardFragment";

    /// <remarks>The rankings are drawn below this scene and bring their own ground; only the first of them is waited for on this one.</remarks>
    public async void NavigateTo(LeaderboardPage leaderboardPage)
    {
        var page = OpenSceneParams.CreateParams(LeaderboardPageNavigationMapper.ToEndpoint(leaderboardPage))
            .SetParent(this)
            .SetSceneArgs(new LeaderboardPageFragmentScene.OpenSceneArgs(leaderboardPage))
            .Create();
        if (await Manager.RequestScene(page) is not null && !IsDestroyed)
            _ground.SetActive(false);
    }

    public void SetActiveLeaderboardPage(LeaderboardPage leaderboardPage)
    {
        _dailyTab.SetSelected(leaderboardPage == LeaderboardPage.Daily);
        _monthlyTab.SetSelected(leaderboardPage == LeaderboardPage.Monthly);
        _allTimeTab.SetSelected(leaderboardPage == LeaderboardPage.General);
    }

    void ILeaderboardFragmentContract.ILeaderboardFragmentView.GoBack() => Navigator.GoBackOrDefault();

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _dailyTab.OnClickListener = _ => Presenter.OnDailyLeaderboardClick();
        _monthlyTab.OnClickListener = _ => Presenter.OnMonthlyLeaderboardClick();
        _allTimeTab.OnClickListener = _ => Presenter.OnGeneralLeaderboardClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OpenStartLeaderboardPage();
        Presenter.TrackLeaderboardFragmentOpen();
    }

    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
        base.OnChildHierarchyChanged(children);
        if (children.FirstOrDefault(static child => !child.IsDialog) is { } page)
            Presenter.OnOpenLeaderboardPage(LeaderboardPageNavigationMapper.ToLeaderboardPage(page.Endpoint));
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
