/*
 * Shows the state of the journey on its map and hands taps to the presenter. The active level sets
 * the trail, the locks, the button's text and, through SetPlayableLevel, what can be tapped and
 * how much room the map has. Progress and the event's end are applied on top of that. The
 * landscape follows the scroll position, whether the player or ScrollOnLevel moved it. Once the
 * timer has run out, _hasEnded stays set and the ended text stays in place.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The journey's map: a path up the mountain, level by level, to the medal on its summit.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class JourneyScene : ZandleScene<IJourneyContract.IJourneyPresenter, JourneyPresenter>, IJourneyContract.IJourneyView
{
    public const string Endpoint = "Journey";

    private TournamentTimer _timer = null!;
    /// <summary>
    /// The help dialog opened last; while this task is unfinished, further requests are dropped.
    /// </summary>
    private Task<SceneController?>? _tutorial;
    /// <summary>
    /// The level that was last scrolled to, or 0 before the first ScrollOnLevel.
    /// </summary>
    private int _levelInView;
    private bool _hasEnded;

    public void SetActiveLevelNumber(int level)
    {
        _btnPlay.SetText(StringId.JourneyPlayButton.ToText().Replace("{n}", level.ToString(CultureInfo.InvariantCulture)));
        _trail.ActiveLevel = level;
        // With level 5 active, 1 to 4 are completed, 5 is open and 6 onwards are locked. This
        // overwrites the completed marks, so SetLevelProgress has to come afterwards to count.
        for (var number = 1; number <= _levels.Count; number++)
        {
            var view = _levels[number - 1];
            view.SetLevelNumber(number);
            view.SetIsLocked(number > level);
            view.SetIsCompleted(number < level);
        }

        SetPlayableLevel(level);
        ShowMedal(isWon: false);
    }

    public void SetLevelProgress(int levelNumber, float progress)
    {
        // Level numbers start at 1; 0 or a number above the count throws.
        var level = _levels[levelNumber - 1];
        level.SetProgress(progress);
        level.SetIsCompleted(progress >= 1);
    }

    public void SetTimerDuration(DateTime duration)
    {
        _timerPill.SetActive(true);
        _timer.Start(duration);
    }

    public void ScrollOnLevel(int levelNumber)
    {
        _levelInView = levelNumber;
        // Takes the level's centre in the scroll view's own coordinates. If it lies at Y 200, the
        // content moves down by 200 and the level comes to Y 0.
        var middle = _scroll.Transform.ToLocal(_levels[levelNumber - 1].Transform.WorldRect.Center);
        // Movement left over from a swipe would carry the map away from the level again, so it is
        // stopped before the content is shifted.
        _scroll.StopMovement();
        _scroll.Content.AnchoredPosition -= new Vector2(0, middle.Y);
        _scroll.MoveIntoView();
        ShowLandscape();
    }

    public void SetEventCompleted(bool successful)
    {
        // There is no level 0, so this takes away the button and each level's listener.
        SetPlayableLevel(0);
        ShowMedal(successful);
        // One past the last level, so that no level is the active one; an event that was not won
        // leaves the trail where it stood.
        if (successful)
            _trail.ActiveLevel = JourneyPath.Levels + 1;
    }

    /// <summary>A second tap while the first help is still on its way is none.</summary>
    public void OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations)
    {
        if (_tutorial is null or { IsCompleted: true })
            _tutorial = Navigator.OpenIllustrationsDialog(this, illustrations);
    }

    public void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd) => Navigator.OpenGame(game, interstitialAd);

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    protected override void BindView()
    {
        // The timer must exist before the presenter calls SetTimerDuration.
        _timer = new(this) { OnTick = OnTimerTick, OnTimerComplete = OnTimerComplete };
        _btnPlay.OnClickListener = _ => Presenter.OnPlayButtonClick();
        _btnInfo.OnClickListener = _ => Presenter.OnInfoButtonClick();
        _btnClose.OnClickListener = _ => Presenter.OnCloseButtonClick();
        _scroll.Scrolled += _ => ShowLandscape();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnBackButtonPressed() => Presenter.OnCloseButtonClick();

    /// <summary>In a window of another shape the player's level may lie out of sight.</summary>
    protected override void OnRectChanged()
    {
        if (_levelInView > 0)
            ScrollOnLevel(_levelInView);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void ShowLandscape() => _landscape.ShowFrom(_scroll.VerticalPosition);

    /// <summary>The level can also be tapped itself. Without one, the map takes the room of the button.</summary>
    private void SetPlayableLevel(int level)
    {
        _btnPlay.SetVisible(level > 0);
        // The map ends 200 above the bottom while the button is there, and reaches down to the
        // bottom without it.
        _scroll.Transform.Fill(top: MapTop, bottom: level > 0 ? FooterHeight : 0);
        // The null matters: it takes the listener from a level that was playable before.
        for (var number = 1; number <= _levels.Count; number++)
            _levels[number - 1].OnClickListener = number == level ? _ => Presenter.OnPlayButtonClick() : null;
    }

    private void OnTimerTick(string time)
    {
        // Ticks after the end are ignored, or they would write over the ended text.
        if (!_hasEnded)
            _timerText.Text = $"{StringId.EndsInText.ToText()} {time.TrimStart()}";
    }

    /// <summary>It ends once: the news of it start the timer again.</summary>
    private void OnTimerComplete()
    {
        if (_hasEnded)
            return;

        // Set before the presenter is told, so that a timer started again from within that call
        // already finds it.
        _hasEnded = true;
        _timerText.Text = StringId.EndedTitle.ToText();
        Presenter.OnTimerComplete();
    }
}
