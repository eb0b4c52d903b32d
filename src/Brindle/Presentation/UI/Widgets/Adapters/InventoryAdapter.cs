/*
 * Binds each style to a card through the shared binder and reports taps with the card's item.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Shows every style on a card of its own.</summary>
public sealed class InventoryAdapter(Template<StylePreviewView> viewRef, Transform content)
    : BaseListAdapter<StylePreviewView, InventoryShopItemViewModel>(viewRef, content)
{
    public Action<InventoryShopItemViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, StylePreviewView view, InventoryShopItemViewModel data)
    {
        StylePreviewViewBinder.Default.Bind(view, data);
        // OnClick finds the item through this tag, since one handler serves all cards. It must be
        // set at each binding, or a card bound again would report its former item.
        view.ViewTag = data;
        view.OnClickListener = OnClick;
    }

    private void OnClick(AbstractButton button) => OnClickListener?.Invoke(button.GetViewTag<InventoryShopItemViewModel>()!);
}
