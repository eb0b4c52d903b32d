using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IMiniGameShopCardViewBinder
{
    /// <summary>Without a game the card is hidden.</summary>
    void Bind(MiniGameShopCardView view, MiniGameViewModel? data);
}
