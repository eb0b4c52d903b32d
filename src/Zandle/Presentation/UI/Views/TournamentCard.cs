/*
 * Draws the card for a tournament that is announced or running, and counts down to the end of that
 * state. When the time is up, OnTimerComplete either turns an announced tournament into a running
 * one and draws it again, or shows a running one as ended.
 */
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Shows the tournament's season on the home page: when it starts, how the player does, and that it is over.</summary>
public sealed class TournamentCard : EventCard
{
    private TournamentCardViewModel? _data;

    public TextLabel Title { get; set; } = null!;

    public void SetTournamentData(TournamentCardViewModel data)
    {
        _data = data;
        SetInteractable(data.IsRunning || data.IsAnnounced);
        SoonIcon.SetActive(!data.IsRunning);
        StartTimer.SetActive(!data.IsRunning);
        EndTimer.SetActive(data.IsRunning);
        CardButton.Object.SetActive(data.IsRunning);
        NotificationIndicator.SetActive(data is { NotificationActive: true, IsRunning: true, PlayerRegisteredInTournament: true });
        Title.Text = data.Title;
        Subtitle.Text = GetSubtitle(data);
        SetButton(StringId.PlayButton);
        CountDownTo(data.IsRunning ? data.EndDate : data.StartDate);
    }

    protected override void OnTimerComplete()
    {
        if (_data is not { IsRunning: true })
        {
            // Set before the redraw, which reads it: the card now counts to EndDate and not to
            // StartDate again. The view model itself changes, so its other holders see this too.
            _data!.IsRunning = true;
            SetTournamentData(_data);
            return;
        }

        ShowEnded(StringId.CompletedButton);
        NotificationIndicator.SetActive(false);
    }

    private static string GetSubtitle(TournamentCardViewModel data)
    {
        // Before the start even a registered player sees no score.
        if (!data.IsRunning)
            return StringId.StartInTitle.ToText();
        return data.PlayerRegisteredInTournament
            ? $"{StringId.ScoreTitle.ToText()} {data.PlayerScore.ToReadableNumber()}"
            : StringId.ParticipateNowTitle.ToText();
    }
}
