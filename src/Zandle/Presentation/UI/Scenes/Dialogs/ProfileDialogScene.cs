/*
 * Shows a player's profile as a passive view: the presenter decides what appears, and the methods
 * here write it into the widgets or open another scene. On creation the scene attaches itself to
 * the presenter and passes on the user id from its arguments. Clicks bound in BindView, the back
 * button and a language change all go to the presenter, which answers through the view contract.
 * On exit the presenter is detached again.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Chronos;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Who a player is, how well they play, and what they have won.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ProfileDialogScene
    : ZandleScene<IProfileDialogContract.IProfileDialogPresenter, ProfileDialogPresenter>, IProfileDialogContract.IProfileDialogView
{
    public const string Endpoint = "ProfileDialog";

    /// <summary>
    /// Made in BindView and reused by SetUserStatistics, which fails on null if it is called before
    /// the view is bound.
    /// </summary>
    private BeautifulTimeSpan _beautifulTimeSpan = null!;

    public void SetTitle(string title) => _title.Text = title;

    public void SetUser(UserViewModel user)
    {
        _avatar.SetImage(user.Avatar);
        _username.Text = user.Name;
        // The caption comes first and the date after a space, whatever the language. The result is
        // a plain string, so a new language shows here only once SetUser runs again.
        _createdAt.Text = $"{StringId.MemberSinceText.ToText()} {user.CreatedAt.ToLocalizedFormat()}";
    }

    public void SetUserStatistics(UserStatisticsViewModel statistics)
    {
        // The formatter keeps the span as state, so it must be set before ToString is called.
        _beautifulTimeSpan.SetTimeSpan(statistics.TotalGameTime);
        var time = _beautifulTimeSpan.ToString(
            " ", includeSeconds: true, includeHours: false, StringId.aDay.ToText(), StringId.aHour.ToText(), StringId.aMin.ToText(), StringId.aSec.ToText());

        // Four figures appear twice, in a main label and in a detail label. The chained assignment
        // formats each once, so the two cannot differ.
        _mainTotalStages.Text = _totalStages.Text = statistics.TotalStages.ToReadableNumber();
        _mainBestScore.Text = _bestScore.Text = statistics.MaxScore.ToReadableNumber();
        _mainTimeInGame.Text = _timeInGame.Text = time;
        _mainNumbersCrossedOut.Text = _numbersCrossedOut.Text = statistics.TotalRemovedNumbers.ToReadableNumber();
        _totalScore.Text = statistics.TotalScore.ToReadableNumber();
        _maxStage.Text = statistics.MaxStage.ToReadableNumber();
        _addNumbersHints.Text = statistics.TotalAddNumbersHints.ToReadableNumber();
        _lightbulbHints.Text = statistics.TotalLightbulbHints.ToReadableNumber();
        _rowsRemoved.Text = statistics.TotalRemovedRows.ToReadableNumber();
    }

    public void SetVisibleDailyChallengesAwards(bool visible) => _dailyChallengesAwardsContainer.SetActive(visible);

    public void SetDailyChallengesAwards(List<EventAwardViewModel> awards) => ShowAwards(_dailyChallengesAwards, awards);

    public void SetVisibleEventsAwards(bool visible) => _eventsAwardsContainer.SetActive(visible);

    public void SetEventsAwards(List<EventAwardViewModel> awards) => ShowAwards(_eventsAwards, awards);

    public void SetVisibleAwardsSection(bool visible)
    {
        _awardsSection.SetActive(visible);
        // While the awards section is shown, the start-game block begins below the heading and the
        // no-awards text; otherwise it fills its parent from the top.
        _startGame.Transform.Fill(top: visible ? HeadingHeight + NoAwardsTextHeight : 0);
    }

    public void SetVisibleAwardsButton(bool visible) => _buttonAwards.Object.SetActive(visible);

    public void SetVisibleSettingsButton(bool visible) => _buttonSettings.Object.SetActive(visible);

    /// <summary>
    /// The no-awards text is switched together with the button, so an invitation to play comes with
    /// its reason.
    /// </summary>
    public void SetVisibleStartGameButton(bool visible)
    {
        _startGame.SetActive(visible);
        _noAwardsText.SetActive(visible);
    }

    public void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd) => Navigator.OpenGame(game, interstitialAd);

    public void OpenSettings(SettigsViewModel settigs) => Navigator.OpenSettings(this, settigs);

    public void OpenAwardsDialog(AwardsPage page) => Navigator.OpenAwardsDialog(this, page);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _beautifulTimeSpan = new();
        _buttonClose.OnClickListener = _ => Presenter.OnButtonCloseClick();
        _buttonSettings.OnClickListener = _ => Presenter.OnButtonSettingsClick();
        _buttonAwards.OnClickListener = _ => Presenter.OnButtonAwardsClick();
        _buttonStartGame.OnClickListener = _ => Presenter.OnButtonStartGameClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // The view is attached first, so that the presenter can already call it from OnCreateView.
        // Without readable arguments the user id is null, and the presenter has to cope with that.
        Presenter.OnCreateView(OpenSceneArgs.Read(Args)?.UserId);
    }

    protected override void OnBackButtonPressed() => Presenter.OnButtonCloseClick();

    protected override void OnLocalizationChanged() => Presenter.OnLanguageChanged();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// Fills a fixed set of views from a list of any length. With 3 views and 1 award, the first
    /// view is filled and the other two are hidden, keeping their old data; with 5 awards, the last
    /// two are not shown.
    /// </summary>
    private static void ShowAwards(List<EventAwardView> views, List<EventAwardViewModel> awards)
    {
        for (var i = 0; i < views.Count; i++)
        {
            views[i].Object.SetActive(i < awards.Count);
            if (i < awards.Count)
                views[i].SetData(awards[i]);
        }
    }

    /// <summary>Whose profile it is.</summary>
    public sealed class OpenSceneArgs(ProfileDialogViewModel data) : SceneArgs<ProfileDialogViewModel>(data);
}
