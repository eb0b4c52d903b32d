using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A marker above a tile of the board: what playing there would do, and what it would score.</summary>
public sealed partial class DicePinView : View
{
    private int _lastScore;
    private bool _isShown;
    private bool _isScoringEnabled;
    private float _roomLeft = float.MaxValue;
    private float _roomRight = float.MaxValue;

    public enum PinState
    {
        None = 0,
        Question = 1,
        Rejected = 2,
        Selected = 3,
    }

    public event Action OnClick
    {
        add => _selfButton.Clicked += value;
        remove => _selfButton.Clicked -= value;
    }

    public void SetScoringEnabled(bool enabled)
    {
        _isScoringEnabled = enabled;
        _scoreText.Object.SetActive(enabled);
        ShowBody();
    }

    public void SetScore(int score)
    {
        _scoreText.Text = score.ToReadableNumber();
        ShowBody();
        if (score != _lastScore)
            _onScoreChangedAnimation.Restart();
        _lastScore = score;
    }

    public void SetState(PinState state)
    {
        var isShown = state != PinState.None;
        _selfButton.Interactable = isShown;
        if (isShown != _isShown)
            AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, isShown).Run();
        _isShown = isShown;
        if (isShown)
            Paint(state);
    }

    /// <summary>Says how far the pin may reach to either side of its tip.</summary>
    public void SetRoom(float left, float right)
    {
        (_roomLeft, _roomRight) = (left, right);
        ShowBody();
    }
}
