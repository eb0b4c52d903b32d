using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Core;

/// <summary>A page of the main menu with tabs above, and below them one tab's content at a time, each a scene of its own.</summary>
public abstract class TabbedFragmentScene<TPresenter, TPresenterImpl> : BrindleFragmentScene<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    private const float TabsHeight = 96;
    private const float TabsMargin = 120;

    private SceneObject _ground = null!;

    protected AbstractButton BtnBack { get; private set; } = null!;

    protected AbstractButton BtnInfo { get; private set; } = null!;

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    /// <summary>Builds all but the tabs, and returns the strip for them.</summary>
    protected TabsHeaderView BuildHeader()
    {
        _ground = Kit.Background(Object);
        var page = Kit.Column(MainMenuScene.PageArea(AddFadingContent()));
        (BtnBack, BtnInfo) = RankingParts.Header(page);
        var tabs = Kit.TabsHeader(page);
        tabs.Transform.Top(TabsHeight, (RankingParts.HeaderHeight - TabsHeight) / 2, TabsMargin, TabsMargin);
        return tabs;
    }

    /// <remarks>The contents are drawn below this scene and bring their own ground; only the first of them is waited for on this one.</remarks>
    protected async void OpenTab(string endpoint, Bundle args)
    {
        if (await Manager.RequestScene(OpenSceneParams.CreateParams(endpoint).SetParent(this).SetSceneArgs(args).Create()) is not null && !IsDestroyed)
            _ground.SetActive(false);
    }

    /// <summary>Hears which tab's content has come.</summary>
    protected abstract void OnTabOpened(string endpoint);

    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
        base.OnChildHierarchyChanged(children);
        if (children.FirstOrDefault(static child => !child.IsDialog) is { } tab)
            OnTabOpened(tab.Endpoint);
    }
}
