/*
 * Keeps the tab selection of the inventory screen in step with the page that is open. A tab click
 * only asks the view to navigate; the active page changes when OnOpenInventoryPage reports the
 * page, and the subscription made in AttachView passes it on to the view. Without an attached
 * view, clicks do nothing.
 */
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.IInventoryFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Switches between the styles of the tiles and those of the application.</summary>
public sealed class InventoryPresenter : IInventoryFragmentPresenter
{
    private readonly IInventoryFragmentOpenHandlerFunction _inventoryFragmentOpenHandlerFunction = InventoryFragmentOpenHandlerFunction.Default;
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    /// <summary>
    /// Has no page until OnOpenInventoryPage is first called; it outlives DetachView, as only the
    /// subscriptions are cleared there.
    /// </summary>
    private readonly DataSource<InventoryPage> _activePage = new();
    private readonly CompositeDisposable _disposables = [];
    private IInventoryFragmentView? _view;

    public void AttachView(IInventoryFragmentView view)
    {
        // Drops the subscription of an earlier view, so attaching twice does not feed two views.
        _disposables.Clear();
        _view = view;
        _disposables.Add(_activePage.Subscribe(view.SetActiveInventoryPage));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackInventoryFragmentOpen() => _inventoryFragmentOpenHandlerFunction.Execute();

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetInventoryInfo());

    public void OnBrindleTabClick() => _view?.NavigateTo(InventoryPage.Brindle);

    public void OnApplicationTabClick() => _view?.NavigateTo(InventoryPage.Application);

    public void OnOpenInventoryPage(InventoryPage page) => _activePage.Accept(page);

    public void OpenStartInventoryPage() => _view?.NavigateTo(InventoryPage.Brindle);
}
