/*
 * Shows the number of lightbulbs on offer and leaves the ad to the base class, which calls
 * OnReceived to have the dialog closed.
 */
using static Kestrova.Zandle.Presentation.Presenters.IFreeHintsDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Offers lightbulbs once, and closes when they are the player's.</summary>
public sealed class FreeHintsDialogPresenter : LightbulbOfferPresenter<IFreeHintsDialogView>, IFreeHintsDialogPresenter
{
    public void OnCreateView() => View?.SetHintsAmount(LightbulbsCount);

    public void OnButtonCloseClick() => View?.Close();

    public void OnButtonWatchClick() => WatchAd();

    protected override void OnReceived() => View?.Close();
}
