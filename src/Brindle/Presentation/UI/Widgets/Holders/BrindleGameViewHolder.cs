/*
 * Ties a start-game button to a variant's view model and passes taps on to the holder's own
 * listener.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Binders;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A row that starts a game of one variant.</summary>
public sealed class BrindleGameViewHolder(StartGameButton gameButton) : ViewHolder(gameButton)
{
    public Action<BrindleGameViewModel>? OnClickListener { get; set; }

    public void Bind(BrindleGameViewModel game, bool isPriceVisible)
    {
        // Replaces the handler of the row's previous game, so a reused row reports its current
        // one. OnClickListener is read at the tap.
        gameButton.OnClickListener = _ => OnClickListener?.Invoke(game);
        GameButtonViewBinder.Default.Bind(gameButton, game);
        gameButton.SetGamePriceVisible(isPriceVisible);
    }
}
