/*
 * Carries the presenter's calls to the views of the home page and the user's actions back to the
 * presenter. OnCreateScene attaches the view, lets the presenter fill the page and starts watching
 * for a new day; clicks, dialog results, a change of language and the journey timer then reach the
 * presenter through the handlers here. The Open methods hand over to the navigator, and some
 * report whether a result came back. OnExitScene cuts the ties to the timer and the presenter.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>The main menu's first page: the game to go on with, the player's record, and cards for what else waits.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class HomeFragmentScene
    : ZandleFragmentScene<IHomeFragmentContract.IHomeFragmentPresenter, HomeFragmentPresenter>, IHomeFragmentContract.IHomeFragmentView
{
    public const string Endpoint = "HomeFragment";

    public void SetUserAvatar(string avatar) => _avatar.SetImage(avatar);

    public void SetVisibleAvatarIndicator(bool visible) => _avatarIndicator.SetActive(visible);

    /// <summary>
    /// True offers Continue and New game, false offers Start game alone; the body itself is made
    /// active either way.
    /// </summary>
    public void SetBtnContinueVisible(bool visible)
    {
        _body.SetActive(true);
        _btnContinueGame.SetVisible(visible);
        _btnNewGame.SetVisible(visible);
        _btnStartGame.SetVisible(!visible);
    }

    /// <summary>
    /// Zero or less hides the whole record, caption included, so a player without a score sees no
    /// empty figure.
    /// </summary>
    public void SetBestScore(int score)
    {
        _bestScoreContainer.SetActive(score > 0);
        _bestScore.Text = score.ToReadableNumber();
    }

    /// <summary>
    /// The two hints are opposites, so one of them is shown: play while the challenge is open,
    /// completed once it is done.
    /// </summary>
    public void SetDailyChallengeResult(DateTime day, bool completed)
    {
        _dailyChallengeCard.SetDate(day.ToStringDayWithMonth());
        _dailyChallengeCard.SetActionHintPlayVisible(!completed);
        _dailyChallengeCard.SetActionHintCompletedVisible(completed);
        _cards.UpdateCards();
    }

    public void SetTournamentCardVisible(bool visible)
    {
        // The place goes even when there is no tournament to show, since the answer has now come
        // and the strip must not keep a gap for it.
        _tournamentPlace.SetActive(false);
        _tournamentCard.SetVisible(visible);
        _cards.UpdateCards();
    }

    public void SetTournamentCardData(TournamentCardViewModel data) => _tournamentCard.SetTournamentData(data);

    public void SetJourneyEventCardVisible(bool visible)
    {
        _journeyEventCard.SetVisible(visible);
        _cards.UpdateCards();
    }

    public void SetJourneyEventCardData(JourneyInfoViewModel data) => _journeyEventCard.SetViewModel(data);

    public void ShowHolidayEventContent(HolidayEventIdViewModel eventId) => _holidayEventsContentView.ShowContent(eventId);

    /// <summary>
    /// Turns a null result from the navigator into false, so the caller learns only whether
    /// something came of it.
    /// </summary>
    public async Task<bool> OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd) =>
        await Navigator.OpenGame(game, interstitialAd) is not null;

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenSettings(SettigsViewModel settings) => Navigator.OpenSettings(this, settings);

    public void OpenLeaderboard() => Navigator.OpenLeaderboard(this);

    public void OpenAwards(AwardsPage page) => Navigator.OpenAwards(page);

    public void OpenTournament() => Navigator.OpenTournament();

    public void OpenJourneyEvent() => Navigator.OpenJourney();

    public async Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations)
    {
        // Other dialogs are waited for first, so this one is not opened while they are still up.
        await Manager.WaitForDialogs();
        return await Navigator.OpenIllustrationsDialog(this, illustrations) is not null;
    }

    public async Task<bool> OpenProfileDialog(ProfileDialogViewModel profile) => await Navigator.OpenProfileDialog(this, profile) is not null;

    protected override void BindView()
    {
        _btnStartGame.OnClickListener = _ => Presenter.OnBtnStartGameClick();
        _btnNewGame.OnClickListener = _ => Presenter.OnBtnNewGameClick();
        _btnContinueGame.OnClickListener = _ => Presenter.OnBtnContinueGameClick();
        _btnSettings.OnClickListener = _ => Presenter.OnBtnSettingsClick();
        _btnLeaderboard.OnClickListener = _ => Presenter.OnBtnLeaderboardClick();
        _btnAwards.OnClickListener = _ => Presenter.OnBtnAwardsClick();
        _avatar.OnClickListener = _ => Presenter.OnAvatarClick();
        _dailyChallengeCard.OnClickListener = _ => Presenter.OnDailyChallengeCardClick();
        _tournamentCard.OnClickListener = _ => Presenter.OnTournamentCardClick();
        _journeyEventCard.OnClickListener = _ => Presenter.OnJourneyEventCardClick();
        // A named method is subscribed, not a lambda, because OnExitScene must remove the same
        // handler.
        _journeyEventCard.TimerCompleted += OnJourneyCardTimerCompleted;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached before OnCreateView, as the presenter may set the page's contents
        // from there.
        Presenter.AttachView(this);
        Presenter.OnCreateView();
        StartRoutine(WatchDay(Presenter.OnDayChanged));
    }

    /// <summary>
    /// Dialogs of other types go to the base method only.
    /// </summary>
    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        switch (dialog)
        {
            case MessageBoxDialogScene messageBox:
                Presenter.OnMessageBoxDialogResult(messageBox.Result);
                break;
            case IllustrationsDialogScene illustrations:
                Presenter.OnIllustrationsDialogResult(illustrations.Result);
                break;
        }
    }

    protected override void OnLocalizationChanged() => Presenter.OnLanguageChanged();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // Unsubscribed before the view is detached, so a timer running out later no longer reaches
        // the presenter from here.
        _journeyEventCard.TimerCompleted -= OnJourneyCardTimerCompleted;
        Presenter.DetachView();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        _holidayEventsContentView.HideActiveContent();
    }

    private void OnJourneyCardTimerCompleted(object? sender, EventArgs args) => Presenter.OnJourneyCardTimerCompleted();
}
