using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A small game on offer: what it pays at most, and either an invitation or the time until it can be played again.</summary>
public sealed partial class MiniGameShopCardView : AbstractPositiveButton
{
    public override void Invalidate()
    {
        // Its colours are live ones.
    }

    public void SetPrize(string icon, int amount)
    {
        _prize.SetActive(true);
        _prizeIcon.SetImage(icon);
        _prizeAmount.Text = amount.ToReadableNumber();
    }

    /// <summary>What comes besides the prize.</summary>
    public void SetExtraPrize(string icon, int amount)
    {
        _extraPrize.SetActive(true);
        _extraPrizeIcon.SetImage(icon);
        _extraPrizeAmount.Text = $"+{amount.ToReadableNumber()}";
    }

    public void SetAvailableStateVisible(bool visible)
    {
        _availableState.SetActive(visible);
        _callToAction.Object.SetActive(visible);
    }

    public void SetNotAvailableStateVisible(bool visible)
    {
        _timer.Object.SetActive(visible);
        _notAvailableState.SetActive(visible);
    }

    /// <summary>Counts down to a moment in universal time, from which on the card can be played.</summary>
    public void SetTimer(DateTime availableAt)
    {
        _timer.SetOnTimerEndsAction(OnTimerEnds);
        _timer.SetEndDate(availableAt);
    }

    public void SetPlaying(bool playing)
    {
        _playingState.SetActive(playing);
        _progressBar.SetVisible(playing);
        _idleState.SetActive(!playing);
    }

    public void SetAction(string action) => _callToAction.Text = action;

    /// <summary>Names the object, not what the player reads.</summary>
    public void SetGameName(string gameName) => _gameName.Object.Name = gameName;

    private void OnTimerEnds()
    {
        SetInteractable(true);
        SetNotAvailableStateVisible(false);
        SetAvailableStateVisible(true);
    }
}
