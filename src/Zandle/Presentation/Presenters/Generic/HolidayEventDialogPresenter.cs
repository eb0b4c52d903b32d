/*
 * Shows the gift of the active holiday event and hands it out when the player claims it.
 * OnCreateView fills the dialog, and OnButtonClaimClick asks the events model whether a claim is
 * allowed now before Give credits the wallet and records the time. Lightbulbs the wallet did not
 * accept are set aside in the player's preferences.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IHolidayEventDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Gives the season's gift, once, and remembers it when the player has it.</summary>
public sealed class HolidayEventDialogPresenter : IHolidayEventDialogPresenter
{
    private readonly IZandleWalletsModel _walletsModel;
    private readonly IHolidayEventsModel _holidayEventsModel;
    private readonly IHolidayEventIdViewModelMapper _holidayEventIdViewModelMapper;
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private IHolidayEventDialogView? _view;

    public HolidayEventDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _walletsModel = application.GetInteractorsFactory().CreateWalletsModel();
        _holidayEventsModel = application.GetInteractorsFactory().CreateHolidayEventsModel();
        _holidayEventIdViewModelMapper = application.GetPresentationMappersFactory().CreateHolidayEventIdViewModelMapper();
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
    }

    public void AttachView(IHolidayEventDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView()
    {
        // With no active event the dialog is left as it is.
        if (_holidayEventsModel.FindActiveEvent() is not { } active)
            return;
        // Only lightbulbs are shown as an amount, though Give goes through all the event's
        // rewards.
        if (active.WalletRewards.FirstOrDefault(static reward => reward.CurrencyId == ZandleCurrencyId.Lightbulbs) is { } lightbulbs)
            _view?.SetLightbulbHintsAmount((int)lightbulbs.Amount);
        _view?.ShowHolidayEventContent(_holidayEventIdViewModelMapper.Map(active.Id));
    }

    public void OnButtonClaimClick()
    {
        // The event is looked up again, because it may have ended or changed while the dialog was
        // open. The dialog closes whether or not anything was given.
        if (_holidayEventsModel.FindActiveEvent() is { } active && _holidayEventsModel.IsGoodTimeToClaimRewards(active.Id))
            Give(active);
        _view?.Close();
    }

    private void Give(HolidayEvent active)
    {
        // The year is that of the season's start, not of today, so a season that runs over New
        // Year keeps one id. Event X begun in 2030 gives season/X/2030, and the next year's gift
        // has another id.
        var giftId = $"season/{active.Id}/{_holidayEventsModel.GetSeasonStart(active):yyyy}";
        foreach (var (currency, amount) in active.WalletRewards)
        {
            // The next game brings what the wallet could not take.
            if (_walletsModel.Give(giftId, currency, amount) != OperationResult.Success && currency == ZandleCurrencyId.Lightbulbs)
                _playerPrefsRepository.UnsavedLightbulbs += (int)amount;
        }

        // Comes after the loop, so an exception while giving leaves the claim unrecorded, whereas
        // a refusal by the wallet does not stop it.
        _holidayEventsModel.TrackClaimRewardsTime(active.Id);
    }
}
