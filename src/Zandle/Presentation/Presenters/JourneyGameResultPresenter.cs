/*
 * Turns a finished journey level into the texts, progress and buttons of its result screen, and
 * picks the next screen. OnCreateView stores the level, on which the later calls depend:
 * OnViewReady for the animation, Leave for the destination. A retry doesn't use that stored level
 * but asks the journey model for the one now due.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IJourneyGameResultContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Shows how a level of the journey ended, and leads on: back to the map, to another try, or home with the medal.</summary>
public sealed class JourneyGameResultPresenter : IJourneyGameResultPresenter
{
    private const string StartGameAdPlacement = "interstitial_game_start";

    private readonly IAdsModel _adsModel;
    private readonly IJourneyModel _journeyModel;
    private readonly IJourneyGameTargetViewModelMapper _journeyGameTargetViewModelMapper;

    private IJourneyGameResultView? _view;
    private JourneyGameSave? _level;

    public JourneyGameResultPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
        _journeyModel = application.GetInteractorsFactory().CreateJourneyModel();
        _journeyGameTargetViewModelMapper = application.GetPresentationMappersFactory().CreateJourneyGameTargetViewModelMapper();
    }

    /// <summary>
    /// False until OnCreateView has stored a level, and for a last level that was failed.
    /// </summary>
    private bool IsJourneyWon => _level is { Completed: true, IsLastLevel: true };

    public void AttachView(IJourneyGameResultView view) => _view = view;

    /// <summary>
    /// The presenter owns its journey model, so it disposes of it along with the view.
    /// </summary>
    public void DetachView()
    {
        _view = null;
        _journeyModel.Dispose();
    }

    public void OnCreateView(JourneyGameResultViewModel gameResult)
    {
        // Prepares the level to play next.
        _journeyModel.Initialize();
        // The field must be set before the lines below, because IsJourneyWon reads it.
        var level = _level = gameResult.JourneyEvent;
        var title = level.Completed ? StringId.JourneyLevelCompletedTitle : StringId.JourneyLevelFailedTitle;
        _view?.SetTitle(title.ToText().Replace("{n}", level.LevelNumber.ToString(CultureInfo.InvariantCulture)));
        // A target appears only for a completed level with more to come; a failed level and the
        // journey's last one pass null.
        _view?.SetJourneyTarget(level.Completed && !IsJourneyWon ? _journeyGameTargetViewModelMapper.Map(level.StartTarget) : null);
        _view?.SetDescription(IsJourneyWon ? StringId.JourneyEarnedMedalMessage.ToText() : string.Empty);
        // LevelProgress is a percentage, while the view wants 0 to 1: 45 becomes 0.45.
        _view?.SetProgress(GetProgressText(level), level.LevelProgress * 0.01f);
        _view?.SetContinueButtonVisible(level.Completed);
        _view?.SetTryAgainButtonVisible(!level.Completed);
        // Continue and the pair of try again and main menu exclude each other, so a completed
        // level leaves just one way on.
        _view?.SetMainMenuButtonVisible(!level.Completed);
        if (IsJourneyWon)
            _view?.ShowReward();
    }

    public void OnViewReady()
    {
        if (_level is { Completed: true })
            _view?.LaunchCompletionAnimation();
    }

    public void OnMainMenuButtonClick() => Leave();

    public void OnContinueButtonClick() => Leave();

    public void OnTryAgainButtonClick()
    {
        // The journey may have closed while the player looked at the result; the map then tells so.
        if (_journeyModel.JourneyState.Get() != JourneyState.Running || _journeyModel.JourneyInfo.Get()?.GameSave is not { } level)
        {
            _view?.OpenJourney();
            return;
        }

        // Passes the save just read from the model, so the try starts from the journey's present
        // state. Without an available ad the game gets None.
        _view?.OpenGame(
            new(null, DailyChallengeGameProperties.None, level),
            _adsModel.IsAdAvailable(AdType.Interstitial, StartGameAdPlacement) ? new(StartGameAdPlacement) : InterstitialAdViewModel.None);
    }

    private string GetProgressText(JourneyGameSave level)
    {
        // A failed level shows its percentage on a second line, such as 45%; a completed one gets
        // praise instead, which differs for the journey's end.
        if (!level.Completed)
            return string.Create(CultureInfo.InvariantCulture, $"{StringId.CompletedTitle.ToText()}\n{level.LevelProgress}%");
        return (IsJourneyWon ? StringId.JourneyGreatJobTitle : StringId.JourneyCongratulationsTitle).ToText();
    }

    private void Leave()
    {
        // With the last level won there is nothing left on the map to play, so the way leads home.
        if (IsJourneyWon)
            _view?.OpenMainMenu(new(MainMenuPage.Home));
        else
            _view?.OpenJourney();
    }
}
