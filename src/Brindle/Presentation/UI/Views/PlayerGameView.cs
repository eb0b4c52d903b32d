using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player at the table: who it is, the score, and the time left for the turn. A tap shows more of the player.</summary>
public sealed partial class PlayerGameView : AbstractButton
{
    public Color PrimaryColor { get; private set; }

    public Color SecondaryColor { get; private set; }

    public Color TertiaryColor { get; private set; }

    public Color AccentColor { get; private set; }

    /// <summary>Where points fly to.</summary>
    public Transform ScoreTransform => _score.Transform;

    public void SetAvatar(string path) => _avatar.SetImage(path);

    public void SetCountry(string path)
    {
        _country.SetImage(path);
        _countryFrame.SetActive(_country.Image.Enabled);
    }

    public void SetPlayerName(string name) => _playerName.Text = name;

    public void SetScore(int score) => _score.SetScore(score);

    /// <summary>Said only where a win is worth more than its points.</summary>
    public void SetOnWinScoreMultiplier(float multiplier)
    {
        _scoreMultiplierLabel.SetMultiplayerValue(multiplier);
        ShowMultiplier(multiplier > 1);
    }

    public void SetTurnTimerActive(bool active) => _turnTimer.SetActive(active);

    /// <param name="progress">1 is the whole turn, 0 none of it.</param>
    public void SetTurnTimerProgress(float progress) => _turnTimer.SetProgress(progress);

    public override void Invalidate()
    {
        PrimaryColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerGameViewPrimaryColor);
        SecondaryColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerGameViewSecondaryColor);
        TertiaryColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerGameViewTertiaryColor);
        AccentColor = GetEnvironmentColor(EnvironmentPropertyId.PlayerGameViewAccentColor);
        Refresh();
    }

    public void Refresh()
    {
        _primaryContent.SetColor(PrimaryColor);
        _secondaryContent.SetColor(SecondaryColor);
        _score.SetPlaceholderColor(TertiaryColor);
        _score.SetScoreColor(PrimaryColor);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.PlayerGameView))
            Invalidate();
    }
}
