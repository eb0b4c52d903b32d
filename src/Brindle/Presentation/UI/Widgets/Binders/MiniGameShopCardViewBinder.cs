/*
 * Shows a mini game on its shop card with up to two prizes, and either opens it for play or shows
 * when it will be available.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

/// <inheritdoc />
public sealed class MiniGameShopCardViewBinder : IMiniGameShopCardViewBinder
{
    public static IMiniGameShopCardViewBinder Default { get; } = new MiniGameShopCardViewBinder();

    public void Bind(MiniGameShopCardView view, MiniGameViewModel? data)
    {
        view.Object.SetActive(data is not null);
        if (data is null)
            return;

        // The largest amount wins whatever its currency, and the extra is the first prize in
        // another one. From 50 A, 200 B and 100 B the card gets 200 B and, as extra, 50 A.
        if (data.Prizes.MaxBy(static prize => prize.Amount) is { } prize)
        {
            view.SetPrize(prize.IconPath, prize.Amount);
            if (data.Prizes.Find(other => other.Currency != prize.Currency) is { } extra)
                view.SetExtraPrize(extra.IconPath, extra.Amount);
        }

        var isAvailable = data.IsAvailable;
        view.SetAvailableStateVisible(isAvailable);
        view.SetNotAvailableStateVisible(!isAvailable);
        view.SetInteractable(isAvailable);
        if (!isAvailable)
            view.SetTimer(data.AvailableAt);
    }
}
