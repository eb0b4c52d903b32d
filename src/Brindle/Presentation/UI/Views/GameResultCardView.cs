namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A game in figures. A tap shows its rounds.</summary>
public sealed partial class GameResultCardView : ContentCardView
{
    public void SetGameScore(string value) => _gameScore.SetValue(value);

    public void SetScoreMultiplier(string value) => _scoreMultiplier.SetValue(value);

    /// <summary>Without a multiplier the final score says all.</summary>
    public void SetMultiplied(bool multiplied)
    {
        _multiplication.SetActive(multiplied);
        _finalScore.Transform.AnchoredPosition = new(0, multiplied ? 0 : -TileHeight / 2);
    }

    public void SetFinalScore(string value) => _finalScore.SetValue(value);

    public void SetTotalRounds(string value) => _totalRounds.SetValue(value);

    public void SetWonRounds(string value) => _wonRounds.SetValue(value);

    public void SetGameDuration(string value) => _gameDuration.SetValue(value);
}
