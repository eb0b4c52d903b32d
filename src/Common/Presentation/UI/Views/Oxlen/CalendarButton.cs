/*
 * Shows one day of a calendar from three stored facts, its progress, selection and completion,
 * together with the inherited IsInteractable. Bind sets them all at once, and the single setters
 * change one each. These paths end in Refresh, which works out every visible part anew, so the
 * order of the setters doesn't matter.
 */
using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A day's number, with a ring around it once the day was begun, and a mark in its place when it is done.</summary>
public sealed class CalendarButton : DailyChallengesDayItemView
{
    private float _progress;
    private bool _selected;
    private bool _completed;

    public enum CalendarButtonState
    {
        Inactive = 0,
        Interactable = 1,
        Selected = 2,
    }

    public TextLabel Text { get; set; } = null!;

    /// <summary>Lies behind the selected day.</summary>
    public Graphic Background { get; set; } = null!;

    public SceneObject CalendarStar { get; set; } = null!;

    public CircleProgressBar ProgressBar { get; set; } = null!;

    public Color TextColorActive { get; set; }

    public Color TextColorInactive { get; set; }

    public Color TextColorSelected { get; set; }

    public Color ProgressBarFillColor { get; set; }

    public Color ProgressBarFillColorSelected { get; set; }

    /// <summary>
    /// Selection is asked first, so a selected day that can't be pressed still counts as Selected.
    /// </summary>
    public CalendarButtonState State => this switch
    {
        { _selected: true } => CalendarButtonState.Selected,
        { IsInteractable: true } => CalendarButtonState.Interactable,
        _ => CalendarButtonState.Inactive,
    };

    public override void Bind(int day, float progress, bool available, bool selected, bool completed)
    {
        // Calls the base directly, because this class's own override would refresh with the former
        // day's progress and selection.
        base.SetInteractable(available);
        SetText(day.ToString(CultureInfo.InvariantCulture));
        (_progress, _selected, _completed) = (progress, selected, completed);
        Refresh();
    }

    public override void SetProgress(float progress)
    {
        _progress = progress;
        Refresh();
    }

    public override void SetCompleted(bool completed)
    {
        _completed = completed;
        Refresh();
    }

    public override void SetSelected(bool selected)
    {
        _selected = selected;
        Refresh();
    }

    public override void SetInteractable(bool isInteractable)
    {
        base.SetInteractable(isInteractable);
        Refresh();
    }

    public override void SetText(string text) => Text.Text = text;

    public override void Invalidate()
    {
        base.Invalidate();
        Refresh();
    }

    private void Refresh()
    {
        Background.Object.SetActive(_selected);
        // Number and star exclude each other: a completed day shows the star alone.
        Text.Object.SetActive(!_completed);
        Text.Color = State switch
        {
            CalendarButtonState.Selected => TextColorSelected,
            CalendarButtonState.Interactable => TextColorActive,
            _ => TextColorInactive,
        };
        CalendarStar.SetActive(_completed);
        // A day at progress 0.4 gets a ring, but one at 0 or a completed one doesn't, and then the
        // ring's colours and fill are left as they were.
        var isBegun = !_completed && _progress > 0;
        ProgressBar.Object.SetActive(isBegun);
        if (!isBegun)
            return;

        // The ring's own background gives way on a selected day, where Background is already
        // shown.
        ProgressBar.BackgroundVisible = !_selected;
        ProgressBar.SetFillColor(_selected ? ProgressBarFillColorSelected : ProgressBarFillColor);
        ProgressBar.SetProgress(_progress);
    }
}
