/*
 * Turns a finished daily challenge into a title, a progress figure and a choice of buttons.
 * OnCreateView keeps the result in _gameResult, which OnViewReady and the button handlers read
 * later, so it has to run first. A completed day gets the light, the animation and Continue; an
 * unfinished one gets Try again and Main menu.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IDailyChallengeGameResultContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Shows how near the player came to a day's target, and leads back to the calendar or to another try.</summary>
public sealed class DailyChallengeGameResultPresenter : IDailyChallengeGameResultPresenter
{
    private const string StartGameAdPlacement = "interstitial_game_start";

    private readonly IAdsModel _adsModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();

    private IDailyChallengeGameResultView? _view;
    private GameResult _gameResult = GameResult.None;

    public void AttachView(IDailyChallengeGameResultView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView(GameResultViewModel gameResult)
    {
        _gameResult = gameResult.Result;
        var challenge = _gameResult.DailyChallengeGameProperties;
        // Max keeps a target of 0 from dividing by zero, Min caps a score above the target, and
        // the cast drops the fraction: 450 of 700 is 64.28 and gives 64, while 900 of 700 gives
        // 100.
        var percentage = (int)Math.Min(100, _gameResult.FinalScore * 100f / Math.Max(1, challenge.TargetScore));
        var isCompleted = _gameResult.IsDailyChallengeCompleted;
        _view?.SetTitle(challenge.Day.ToStringDayWithMonth());
        // The bar takes the already rounded figure, so it agrees with the text: 64% fills 0.64.
        _view?.SetProgress(string.Create(CultureInfo.InvariantCulture, $"{StringId.CompletedTitle.ToText()} {percentage}%"), percentage * 0.01f);
        _view?.SetLightVisible(isCompleted);
        _view?.SetBtnContinueVisible(isCompleted);
        _view?.SetBtnTryAgainVisible(!isCompleted);
        _view?.SetBtnMainMenuVisible(!isCompleted);
    }

    public void OnViewReady()
    {
        if (_gameResult.IsDailyChallengeCompleted)
            _view?.LaunchCompletionAnimation();
    }

    public void OnBtnMainMenuClick() => _view?.OpenMainMenu(new(MainMenuPage.Home));

    /// <summary>
    /// The same challenge properties are handed on, so the new game has the same day and target.
    /// </summary>
    public void OnBtnTryAgainClick() => _view?.OpenGame(
        new(null, _gameResult.DailyChallengeGameProperties, null),
        _adsModel.IsAdAvailable(AdType.Interstitial, StartGameAdPlacement) ? new(StartGameAdPlacement) : InterstitialAdViewModel.None);

    public void OnBtnContinueClick() => _view?.OpenMainMenu(
        new(MainMenuPage.DailyChallenges, new DailyChallengesOpenSceneArgs(_gameResult.DailyChallengeGameProperties.Day)));
}
