/*
 * Pairs a seasonal gift dialog with its presenter: the view shows the event's content and an
 * amount of lightbulb hints, and passes its creation and the claim click on to the presenter.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The gift of a season.</summary>
public interface IHolidayEventDialogContract
{
    interface IHolidayEventDialogView : IView
    {
        void SetLightbulbHintsAmount(int amount);

        void ShowHolidayEventContent(HolidayEventIdViewModel eventId);

        void Close();
    }

    interface IHolidayEventDialogPresenter : IPresenter<IHolidayEventDialogView>
    {
        void OnCreateView();

        void OnButtonClaimClick();
    }
}
