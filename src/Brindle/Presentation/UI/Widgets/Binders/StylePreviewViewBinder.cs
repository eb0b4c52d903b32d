/*
 * Shows a style in the shop with its preview, marks and price; the selected state drives both the
 * selection and the pin.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IStylePreviewViewBinder
{
    void Bind(StylePreviewView view, InventoryShopItemViewModel data);
}

/// <summary>Shows a style with its price, or that the player has it.</summary>
public sealed class StylePreviewViewBinder : IStylePreviewViewBinder
{
    public static IStylePreviewViewBinder Default => field ??= new StylePreviewViewBinder();

    public void Bind(StylePreviewView view, InventoryShopItemViewModel data)
    {
        view.SetStylePreview(data.Preview);
        view.SetSelected(data.IsSelected);
        view.SetEliteVisible(data.IsElite);
        view.SetPinVisible(data.IsSelected);
        view.SetPriceIcon(data.CurrencyIcon);
        // The price appears only for what is neither free nor owned. The icon and label are
        // written regardless, so an owned style priced 500 has the label set but hidden.
        view.SetPriceVisible(!data.IsFree && !data.IsOwned);
        view.SetPriceLabel(data.Price.ToReadableNumber());
        view.SetLoading(data.IsLoading);
    }
}
