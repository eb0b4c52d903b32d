namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card with a sample of one style: what it costs, or that it is worn.</summary>
public abstract partial class StylePreviewView : AbstractPositiveButton
{
    /// <summary>Shows the sample in that style, whichever is worn now.</summary>
    public virtual void SetStylePreview(string styleId)
    {
    }

    public override void SetSelected(bool selected)
    {
        _selectedIndicator.SetActive(selected);
        SetPinVisible(selected);
    }

    public void SetPinVisible(bool visible) => _pin.SetActive(visible);

    public void SetEliteVisible(bool visible) => _eliteIndicator.SetActive(visible);

    /// <summary>Without a price the sample has the whole card.</summary>
    public void SetPriceVisible(bool visible)
    {
        _pricePlaceholder.SetActive(visible);
        _sample.Fill(Inset, Inset, Inset, visible ? PriceHeight : Inset);
    }

    public void SetPriceIcon(string path) => _priceIcon.SetImage(path);

    public void SetPriceLabel(string price) => _priceLabel.Text = price;

    public void SetLoading(bool loading) => _loader.SetActive(loading);
}
