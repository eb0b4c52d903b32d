using Kestrova.Core.Environment;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's row in a ranking: place, picture, name, what the place wins, and score.</summary>
public partial class PlayerItemView : AbstractPositiveButton
{
    private bool _isMe;

    public void SetPositionText(string text) => _positionText.Text = text;

    public void SetName(string name) => _nameText.Text = name;

    public void SetScoreText(string text) => _scoreText.Text = text;

    public void SetAvatar(string path) => _avatar.SetImage(path);

    /// <remarks>Without a picture there is no flag, not an empty frame.</remarks>
    public void SetCountry(string path)
    {
        _country.SetImage(path);
        _countryFrame.SetActive(_country.Image.Enabled);
    }

    /// <summary>The row of this device's player stands out.</summary>
    public void SetIsMe(bool isMe)
    {
        _isMe = isMe;
        Refresh();
    }

    public void HidePrizes()
    {
        foreach (var prize in _prizeViews)
            prize.Object.SetActive(false);
        MakeRoomForPrizes(0);
    }

    /// <summary>Prizes for which there is no room are not shown.</summary>
    public void SetPrize(int index, string icon, string text)
    {
        if (index >= _prizeViews.Length)
            return;
        _prizeViews[index].SetIcon(icon);
        _prizeViews[index].SetText(text);
        _prizeViews[index].Object.SetActive(true);
        MakeRoomForPrizes(_prizeViews.Count(static prize => prize.Object.IsActive));
    }

    public override void Invalidate()
    {
        base.Invalidate();
        Refresh();
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.PlayerItemView))
            Invalidate();
    }

    private void Refresh()
    {
        _background.Color = GetEnvironmentColor(
            _isMe ? EnvironmentPropertyId.PlayerItemViewUserBackgroundColor : EnvironmentPropertyId.PlayerItemViewItemBackgroundColor);
        _outline.Object.SetActive(_isMe);
        _outline.BorderColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerItemViewUserOutlineColor);
        _line.Object.SetActive(!_isMe);
        _line.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.PlayerItemViewOutlineGradient);
    }
}
