using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The base of the home page's cards for what begins one day and ends another: it counts down to either.</summary>
public abstract class EventCard : AbstractButton
{
    private TournamentTimer? _timer;
    private DateTime? _end;

    public TextLabel Subtitle { get; set; } = null!;

    /// <summary>Shown until it starts.</summary>
    public SceneObject StartTimer { get; set; } = null!;

    public TextLabel StartTimerTime { get; set; } = null!;

    /// <summary>Shown until it ends.</summary>
    public SceneObject EndTimer { get; set; } = null!;

    public TextLabel EndTimerTime { get; set; } = null!;

    /// <summary>Says what a tap does. The whole card takes it.</summary>
    public Panel CardButton { get; set; } = null!;

    public TextLabel CardButtonText { get; set; } = null!;

    public SceneObject NotificationIndicator { get; set; } = null!;

    public SceneObject SoonIcon { get; set; } = null!;

    protected abstract void OnTimerComplete();

    protected void CountDownTo(DateTime? end)
    {
        _end = end;
        RunTimer();
    }

    /// <summary>A card is told what to show before it lives, and nothing counts while it is hidden.</summary>
    protected override void OnEnableView() => RunTimer();

    /// <param name="invites">Whether there is still something to do.</param>
    protected void SetButton(StringId text, bool invites = true)
    {
        CardButtonText.Text = text.ToText();
        CardButtonText.Color = invites ? Palette.Primary : Palette.MutedInk;
        CardButton.Color = invites ? Palette.PrimarySoft : Palette.Track.WithAlpha(0.6f);
    }

    protected void ShowEnded(StringId buttonText)
    {
        SetInteractable(false);
        SetButton(buttonText, invites: false);
        EndTimerTime.Text = StringId.EndedTitle.ToText();
    }

    private void RunTimer()
    {
        _timer ??= new(this) { OnTick = OnTimerTick, OnTimerComplete = OnTimerComplete };
        if (_end is { } end)
            _timer.Start(end);
        else
            _timer.Stop();
    }

    private void OnTimerTick(string time) => StartTimerTime.Text = EndTimerTime.Text = time.TrimStart();
}
