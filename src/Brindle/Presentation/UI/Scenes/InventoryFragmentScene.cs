/*
 * Switches the styles page between its two tabs. A tab click goes to the presenter, which can call
 * NavigateTo to open the matching scene; OnTabOpened then reports the opened page back to it, and
 * SetActiveInventoryPage marks the tab.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The main menu's styles: tabs above, and below them those of the tiles or of the application, each a scene of its own.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InventoryFragmentScene
    : TabbedFragmentScene<IInventoryFragmentContract.IInventoryFragmentPresenter, InventoryPresenter>,
        IInventoryFragmentContract.IInventoryFragmentView
{
    public const string Endpoint = "InventoryFragment";

    void IInventoryFragmentContract.IInventoryFragmentView.GoBack() => Navigator.GoBackOrDefault();

    /// <summary>
    /// The page travels twice: as the endpoint that picks the scene and as the argument from which
    /// that scene loads its styles. Both must name the same page.
    /// </summary>
    public void NavigateTo(InventoryPage page) =>
        OpenTab(InventoryPageNavigationMapper.ToEndpoint(page), new InventoryPageFragmentScene.OpenSceneArgs(page));

    public void SetActiveInventoryPage(InventoryPage page)
    {
        // Each tab is compared on its own, so a page that is neither, such as InventoryPage.None,
        // leaves both unselected.
        _applicationTab.SetSelected(page == InventoryPage.Application);
        _brindleTab.SetSelected(page == InventoryPage.Brindle);
    }

    protected override void BindView()
    {
        BtnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        BtnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _applicationTab.OnClickListener = _ => Presenter.OnApplicationTabClick();
        _brindleTab.OnClickListener = _ => Presenter.OnBrindleTabClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Opening the first page needs the attached view, since navigation runs through it.
        Presenter.OpenStartInventoryPage();
        Presenter.TrackInventoryFragmentOpen();
    }

    protected override void OnTabOpened(string endpoint) => Presenter.OnOpenInventoryPage(InventoryPageNavigationMapper.ToInventoryPage(endpoint));

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
