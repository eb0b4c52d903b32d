/*
 * Supplies the shared calendar page with this game's models and mappers, and prepares the data
 * with which a chosen day starts. GetStartGameData combines the save found by the day's id, the
 * properties from the event and an ad to show first, if one is available.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>A month of the calendar, whose days go on where the player left them.</summary>
public sealed class ZandleDailyChallengeAlbumPagePresenter : DailyChallengeAlbumPagePresenter<DailyChallengeGameViewModel, DailyChallengeGameProperties>
{
    private const string AdPlacement = "interstitial_game_start";

    private readonly IZandleGameRepository _gameRepository;
    private readonly IAdsModel _adsModel;

    public ZandleDailyChallengeAlbumPagePresenter()
        : this(IZandleApplication.Impl.Instance!)
    {
    }

    /// <summary>
    /// Takes the application as a parameter so that the base arguments and the fields are built
    /// from the same instance.
    /// </summary>
    private ZandleDailyChallengeAlbumPagePresenter(IZandleApplication application)
        : base(
            application.GetInteractorsFactory().CreateDailyChallengesMonthModel(),
            application.GetPresentationMappersFactory().CreateDailyChallengesDayViewModelMapper(),
            application.GetPresentationMappersFactory().CreateDailyChallengesPrizeImagePathMapper())
    {
        _gameRepository = application.GetRepositoriesFactory().CreateZandleGameRepository();
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
    }

    protected override DailyChallengeGameViewModel GetStartGameData(StartDailyChallengeGameEventArgs<DailyChallengeGameProperties> start)
    {
        // Having no ad is expressed by InterstitialAdViewModel.None, not by null. The ad is
        // checked and created with the same placement, so the answer applies to the ad that is
        // passed on.
        var ad = _adsModel.IsAdAvailableForUser(AdType.Interstitial, AdPlacement) ? new InterstitialAdViewModel(AdPlacement) : InterstitialAdViewModel.None;
        return new(new(_gameRepository.GetDailyChallengeGameSave(start.Day.Id), start.GameProperties, null), ad);
    }
}
