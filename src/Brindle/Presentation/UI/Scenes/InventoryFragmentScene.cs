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
    : BrindleFragmentScene<IInventoryFragmentContract.IInventoryFragmentPresenter, InventoryPresenter>,
        IInventoryFragmentContract.IInventoryFragmentView
{
    public const string Endpoint = "InventoryFragment";

    void IInventoryFragmentContract.IInventoryFragmentView.GoBack() => Navigator.GoBackOrDefault();

    public void OpenHelp(string info) => Navigator.OpenInfoDialg(info);

    /// <remarks>The tabs are drawn below this scene and bring their own ground; only the first of them is waited for on this one.</remarks>
    public async void NavigateTo(InventoryPage page)
    {
        var request = OpenSceneParams.CreateParams(InventoryPageNavigationMapper.ToEndpoint(page))
            .SetParent(this)
            .SetSceneArgs(new InventoryPageFragmentScene.OpenSceneArgs(page))
            .Create();
        if (await Manager.RequestScene(request) is not null && !IsDestroyed)
            _ground.SetActive(false);
    }

    public void SetActiveInventoryPage(InventoryPage page)
    {
        _applicationTab.SetSelected(page == InventoryPage.Application);
        _brindleTab.SetSelected(page == InventoryPage.Brindle);
    }

    protected override void BindView()
    {
        _btnBack.OnClickListener = _ => Presenter.OnBtnBackClick();
        _btnInfo.OnClickListener = _ => Presenter.OnBtnInfoClick();
        _applicationTab.OnClickListener = _ => Presenter.OnApplicationTabClick();
        _brindleTab.OnClickListener = _ => Presenter.OnBrindleTabClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OpenStartInventoryPage();
        Presenter.TrackInventoryFragmentOpen();
    }

    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
        base.OnChildHierarchyChanged(children);
        if (children.FirstOrDefault(static child => !child.IsDialog) is { } page)
            Presenter.OnOpenInventoryPage(InventoryPageNavigationMapper.ToInventoryPage(page.Endpoint));
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
