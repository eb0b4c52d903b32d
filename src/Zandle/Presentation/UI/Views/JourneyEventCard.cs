/*
 * Fills the card from a journey's view model and chooses the date that it counts down to.
 * SetViewModel keeps the model because OnTimerComplete reads it later: the end of an announced
 * journey's countdown raises TimerCompleted, any other end shows the card as ended. The card does
 * not turn from announced to running by itself, but waits for the next SetViewModel.
 */
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Shows the journey on the home page: when it opens, the level that the player is on, and that it is over.</summary>
public sealed class JourneyEventCard : EventCard
{
    private JourneyInfoViewModel? _data;

    /// <summary>Raised when an announced journey can be started.</summary>
    public event EventHandler? TimerCompleted;

    public void SetViewModel(JourneyInfoViewModel data)
    {
        _data = data;
        SetInteractable(true);
        var isClosing = data.IsRunning || data.IsCompleted;
        SoonIcon.SetActive(data.IsAnnounced);
        StartTimer.SetActive(data.IsAnnounced);
        EndTimer.SetActive(isClosing);
        CardButton.Object.SetActive(!data.IsAnnounced);
        NotificationIndicator.SetActive(data.IsAvailable);
        Subtitle.Text = GetSubtitle(data);
        SetButton(data.IsCompleted ? StringId.CompletedTitle : StringId.PlayButton, invites: !data.IsCompleted);
        // Announced is asked first and counts to StartDate; running or completed counts to
        // EndDate; otherwise there is no date.
        CountDownTo(data.IsAnnounced ? data.StartDate : isClosing ? data.EndDate : null);
    }

    protected override void OnTimerComplete()
    {
        if (_data is { IsAnnounced: true })
            TimerCompleted?.Invoke(this, EventArgs.Empty);
        else
            ShowEnded(StringId.CompletedTitle);
    }

    private static string GetSubtitle(JourneyInfoViewModel data) => data switch
    {
        { IsAnnounced: true } => StringId.StartInTitle.ToText(),
        { IsAvailable: true } => StringId.ParticipateNowTitle.ToText(),
        _ => $"{StringId.JourneyLevelTitle.ToText()} {data.CurrentLevel}",
    };
}
