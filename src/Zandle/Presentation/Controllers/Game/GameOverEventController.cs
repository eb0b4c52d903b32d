/*
 * Plays the closing animations of a finished game, switches the banner off and opens the result
 * screen that fits the kind of game. The steps run strictly in turn, each wait ending before the
 * next begins. An interstitial is not shown here: its view model is prepared and handed to the
 * result screen.
 */
using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Analytics;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Leads from a finished game to its result screen.</summary>
public sealed class GameOverEventController(GameOverEvent gameEvent, IGameModel gameModel, IGameView view)
    : GameEventController<GameOverEvent>(gameEvent, gameModel, view)
{
    private const string AdPlacement = "interstitial_game_end";
    private const float PauseBeforeResult = 0.13f;

    private static readonly List<int> TrackedCounterValues = [2, 3, 4, 7];

    private readonly IPlayerPrefsRepository _playerPrefsRepository =
        IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreatePlayerPrefsRepository();

    private readonly IAdsModel _adsModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();

    public override IEnumerator Execute()
    {
        yield return View.PlayNumbersCopyAnimation();
        // Only a game that ended for want of moves plays this second animation.
        if (Event.IsOutOfMoves)
            yield return View.PlayOutOfMovesAnimation();
        Model.SetBannerRequired(false);
        yield return new WaitSeconds(PauseBeforeResult);

        // Asked for after the animations and the pause, so the answer reflects ad availability at
        // the moment the result opens.
        var interstitialAd = CreateInterstitialAd();
        // The daily challenge is tested first, then the presence of a journey event; what remains
        // is a classic game.
        if (Event.Result.IsDailyChallengeGame)
            View.OpenDailyChallengeGameResult(new GameResultViewModel(Event.Result), interstitialAd);
        else if (Event.JourneyEvent is { } journeyEvent)
            View.OpenJourneyGameResult(new JourneyGameResultViewModel(journeyEvent, Event.Result), interstitialAd);
        else
            View.OpenGameResult(new GameResultViewModel(Event.Result), interstitialAd);
    }

    /// <summary>
    /// The analytics events are built only when an ad is available. Otherwise the result screen
    /// receives None, so callers need no null check.
    /// </summary>
    private InterstitialAdViewModel CreateInterstitialAd() =>
        _adsModel.IsAdAvailableForUser(AdType.Interstitial, AdPlacement)
            ? new(AdPlacement, AnalyticsEvents.Ua.AddCumulativeAdEvents(
                _playerPrefsRepository,
                [new(AnalyticsEvents.Ua.ShowInterstitialOnGameEnd, AnalyticsEvents.Ua.CloseInterstitialOnGameEnd, isCumulative: true)],
                TrackedCounterValues))
            : InterstitialAdViewModel.None;
}
