/*
 * Plays the stage-up animation, shows an interstitial if the conditions allow, and then lets the
 * base class lay out the next stage. The constructor wraps the snapshot in a new GameStartedEvent,
 * so Event here is that started event and not the stage-up one. The order matters: the base fills
 * the board, so it runs last, after the celebration and the ad.
 */
using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Analytics;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Celebrates a cleared board, perhaps shows an ad, and lays out the next stage.</summary>
public sealed class GameStageUpEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IJourneyGameTargetViewModelMapper journeyGameTargetViewModelMapper,
    IGameBoardJourneyCrystalViewModelMapper gameBoardJourneyCrystalViewModelMapper,
    GameStageUpEvent gameEvent,
    IGameModel gameModel,
    IAdsModel adsModel,
    IGameView view) : GameStartedEventController(
        gameBoardNumberViewModelMapper,
        gameHintAccountantViewModelMapper,
        journeyGameTargetViewModelMapper,
        gameBoardJourneyCrystalViewModelMapper,
        new GameStartedEvent(gameEvent.Snapshot),
        gameModel,
        view)
{
    private const string AdPlacement = "inter_game_stage_complete";
    private const float MinTimeSinceInterstitial = 60;
    private const float MinTimeSinceRewarded = 70;
    private const float PauseForAd = 0.25f;

    private static readonly List<int> TrackedCounterValues = [3, 5, 7, 21];

    /// <summary>
    /// The base class has a private field of the same name but of another repository type; the two
    /// are separate.
    /// </summary>
    private readonly IPlayerPrefsRepository _playerPrefsRepository =
        IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreatePlayerPrefsRepository();

    /// <summary>
    /// Evaluated on each read, and all four conditions must hold. Both time limits are strict: 61
    /// since the last interstitial and 70 since the last rewarded ad still means no ad, while 61
    /// and 71 allows one.
    /// </summary>
    private bool MayShowAd =>
        Model.IsUserEngaged()
        && adsModel.IsAdAvailableForUser(AdType.Interstitial, AdPlacement)
        && adsModel.GetTimeSinceLastInterstitialAd() > MinTimeSinceInterstitial
        && adsModel.GetTimeSinceLastRewardedAd() > MinTimeSinceRewarded;

    public override IEnumerator Execute()
    {
        var stage = Event.Snapshot.Stage;
        View.SetGameStage(stage);
        yield return View.PlayStageUpAnimation(stage);
        if (MayShowAd)
        {
            View.ShowInterstitialAd(AdPlacement, AnalyticsEvents.Ua.AddCumulativeAdEvents(
                _playerPrefsRepository,
                [new(AnalyticsEvents.Ua.ShowInterstitialOnStageEnd, AnalyticsEvents.Ua.CloseInterstitialOnStageEnd, isCumulative: true)],
                TrackedCounterValues));
            // This pause belongs to the ad path alone; without an ad the next stage follows the
            // animation directly.
            yield return new WaitSeconds(PauseForAd);
        }

        // Yielded so that this event lasts until the new board is set. It also requests the banner
        // and runs the hint tutorial checks again on each new stage.
        yield return base.Execute();
    }
}
