namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A game in figures. A tap shows its rounds.</summary>
public sealed partial class GameResultCardView : ContentCardView
{
    public void SetGameScore(string value) => _gameScore.SetValue(value);

    public void SetScoreMultiplier(string value) => _scoreMultiplier.SetValue(value);

    public void SetFinalScore(string value) => _finalScore.SetValue(value);

    public void SetTotalRounds(string value) => _totalRounds.SetValue(value);

    public void SetWonRounds(string value) => _wonRounds.SetValue(value);

    public void SetGameDuration(string value) => _gameDuration.SetValue(value);
}
