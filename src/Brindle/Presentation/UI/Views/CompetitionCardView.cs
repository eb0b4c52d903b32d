/*
 * Lays out a competition card and switches its parts between running, being counted, loading and
 * empty. Derived cards call the generic Build, then add to Emblem and Standing and fill in title
 * and place through the protected setters. Content, footer, invitation and spinner are switched
 * independently, so the caller decides which of them show together. When the timer runs out, the
 * card changes its own subtitle first and then tells its owner through OnEnded.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card about a competition that ends: what it is, how long it lasts, and below it how the player does.</summary>
public abstract class CompetitionCardView : ContentCardView
{
    public const float Height = 236;

    /// <summary>
    /// The emblem ends at 36 + 148 = 184, which leaves a gap of 40 before the text.
    /// </summary>
    protected const float TextStart = 224;

    private const float PlaceWidth = 160;
    private const float Inset = 36;

    private TextLabel _titleText = null!;
    private TextLabel _invitationText = null!;
    private TimerView _timerView = null!;
    private SceneObject _cardContent = null!;
    private SceneObject _footerContent = null!;
    private SceneObject _emptyViewContent = null!;
    private SceneObject _subtitleInprogress = null!;
    private SceneObject _subtitleCompleted = null!;
    private IndeterminateProgressBar _loadingIndicator = null!;
    private TextLabel _placeText = null!;

    /// <summary>Where the emblem stands.</summary>
    protected SceneObject Emblem { get; private set; } = null!;

    /// <summary>
    /// The footer object, which already holds the place box at its right; derived cards can put
    /// their own details beside it.
    /// </summary>
    protected SceneObject Standing { get; private set; } = null!;

    public bool IsLoading { get; private set; }

    /// <summary>Runs when the competition ends before the player's eyes.</summary>
    public Action? OnEnded { get; set; }

    /// <summary>
    /// Switches only the spinner; hiding the content while loading is up to the caller.
    /// </summary>
    public void SetLoading(bool loading)
    {
        IsLoading = loading;
        _loadingIndicator.Object.SetActive(loading);
    }

    public void SetCardContentActive(bool active) => _cardContent.SetActive(active);

    public void SetFooterConentActive(bool active) => _footerContent.SetActive(active);

    public void SetEmptyViewActive(bool active) => _emptyViewContent.SetActive(active);

    /// <summary>Whether the competition still runs.</summary>
    public void SetTimerActive(bool active)
    {
        // The titles are placed again after each switch, because their position depends on whether
        // either subtitle is active.
        _subtitleInprogress.SetActive(active);
        CloseRanks();
    }

    /// <summary>Whether its results are being counted.</summary>
    public void SetProcessingResult(bool active)
    {
        _subtitleCompleted.SetActive(active);
        CloseRanks();
    }

    public void SetEndDate(DateTime endDate)
    {
        // The action is registered before the date, so it is already in place when the timer gets
        // something to count.
        _timerView.SetOnTimerEndsAction(OnTimerEnded);
        _timerView.SetEndDate(endDate);
    }

    protected void SetTitle(string title) => _titleText.Text = title;

    protected void SetPlace(string place) => _placeText.Text = place;

    /// <summary>
    /// Creates the card for the derived type T. The title, place and time labels start empty and
    /// wait for their setters.
    /// </summary>
    protected static T Build<T>(SceneObject parent, StringId invitation) where T : CompetitionCardView, new()
    {
        var card = Kit.Card(parent);
        card.Transform.Center(Kit.ContentWidth, Height);
        card.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, Height));

        var content = new SceneObject("CardContent", card);
        var emblem = new SceneObject("Emblem", content);
        emblem.Transform.Place(new(0, 0.5f), 148, 148, Inset);
        var title = Kit.Text(content, string.Empty, Kit.FontSize.Button, FontFace.Bold, align: HorizontalAlign.Left);
        var inProgress = new SceneObject("InProgress", content);
        // The right margin of 160 + 2 * 36 = 232 keeps the text clear of the place box, with one
        // inset on either side of it. The completed line below uses the same rectangle, so it
        // takes over the timer's place exactly.
        inProgress.Transform.Top(48, 94, TextStart, PlaceWidth + 2 * Inset);
        var time = Kit.Text(inProgress, string.Empty, 36, color: Palette.MutedInk, align: HorizontalAlign.Left);
        var timer = inProgress.Add<TimerView>(timer => (timer.Text, timer.EndString) = (time, StringId.LeaderboardCountingText));
        var completed = Kit.Text(content, StringId.LeaderboardCountingText, 36, color: Palette.MutedInk, align: HorizontalAlign.Left);
        completed.Transform.Top(48, 94, TextStart, PlaceWidth + 2 * Inset);

        var footer = new SceneObject("Footer", card);
        var placeBox = Kit.Surface(footer, Palette.RewardSoft, 32, "Place").Object;
        placeBox.Transform.Place(new(1, 0.5f), PlaceWidth, 152, -Inset);
        var place = Kit.Text(placeBox, string.Empty, Kit.FontSize.Score, FontFace.Bold, Palette.RewardInk);
        // The bottom inset of 48 keeps the number above the caption in the lower part of the box.
        place.Transform.Fill(12, 8, 12, 48);
        Kit.Text(placeBox, StringId.PlaceCaption, Kit.FontSize.Caption, FontFace.Medium, Palette.RewardInk).Transform.Bottom(42, 14, 8, 8);

        var empty = new SceneObject("Invitation", card);
        var message = Kit.Text(empty, invitation, 36, FontFace.Medium, Palette.Primary, HorizontalAlign.Left);
        var spinner = Kit.Spinner(card);

        // The callback assigns the fields that the setters below depend on: SetProcessingResult
        // also runs CloseRanks, which needs both labels and both subtitles.
        var view = Kit.Tappable<T>(card, card, view =>
        {
            (view._titleText, view._invitationText, view._timerView, view._placeText, view.Emblem, view.Standing) = (title, message, timer, place, emblem, footer);
            (view._cardContent, view._footerContent, view._emptyViewContent) = (content, footer, empty);
            (view._subtitleInprogress, view._subtitleCompleted, view._loadingIndicator) = (inProgress, completed.Object, spinner);
            view.SelfButton!.PressedScale = 0.98f;
        });
        view.SetLoading(false);
        view.SetProcessingResult(false);
        return view;
    }

    /// <summary>Where no line about the time stands between them, title and invitation move together.</summary>
    private void CloseRanks()
    {
        // With a subtitle active, the title lies 32 from the top and the invitation 36 from the
        // bottom. With neither, both move 22 towards the middle, to 54 and 58, and close the empty
        // line.
        var gap = _subtitleInprogress.IsActive || _subtitleCompleted.IsActive ? 0 : 22;
        _titleText.Transform.Top(60, 32 + gap, TextStart, PlaceWidth + 2 * Inset);
        _invitationText.Transform.Bottom(56, 36 + gap, TextStart, Inset);
    }

    private void OnTimerEnded()
    {
        // The counting line goes on before the timer line goes off, so one of them is active
        // throughout and the title doesn't jump. OnEnded comes last, so its handler finds the card
        // already changed and can still override it.
        SetProcessingResult(true);
        SetTimerActive(false);
        OnEnded?.Invoke();
    }
}
