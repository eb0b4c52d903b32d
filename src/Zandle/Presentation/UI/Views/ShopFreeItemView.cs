using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Something that costs an ad. Its button does the same as a tap anywhere else on it.</summary>
public sealed class ShopFreeItemView : AbstractButton
{
    public TextLabel Balance { get; set; } = null!;

    public AbstractButton BuyButton { get; set; } = null!;

    public void SetBalance(int balance) => Balance.Text = balance.ToString("+0", CultureInfo.InvariantCulture);

    protected override void OnStartView()
    {
        base.OnStartView();
        BuyButton.OnClickListener = _ => OnClickListener?.Invoke(this);
    }
}
